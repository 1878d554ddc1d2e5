import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { Id } from '@vorund/korvo-util';
import type { AuditRecord } from '../../helpers/audit';
import { readList } from '../../helpers/read';
import { getState } from '../../helpers/store';
import { audit, READ } from './audit';

/** What expenses can belong to. The company keeps a record of who reads that for a whole report. */
export const readPropertyColumns = ({ isAudited = false } = {}) =>
  readList<PropertyColumn>({
    action: exp.expenseSetupPropertyColsGet(),
    audit: isAudited ? audit(READ, '获取费用属性列们') : undefined,
  });

interface AskedTypes {
  date?: null;
  /** What the company keeps of the reading. */
  told?: AuditRecord;
}

export const readExpenseTypes = ({ told = audit(READ, '获取费用类型列表'), ...asked }: AskedTypes = {}) =>
  readList<ExpenseType>({ action: exp.expenseSetupExpTypeListGet(asked), audit: told });

/** What the company asks of each expense. */
export interface ExpenseRules {
  types: ExpenseType[];
  columns: PropertyColumn[];
}

export async function readRules(asked: AskedTypes): Promise<ExpenseRules | undefined> {
  const [types, columns] = await Promise.all([readExpenseTypes(asked), readPropertyColumns()]);
  return types && columns && { types, columns };
}

interface Calculated {
  /** Of a line. */
  expTypeId?: Id | null;
  told?: AuditRecord;
}

/** What expenses belong to, with what follows from it by the company's rules. */
export const calculateCells = (property: PropertyCell[], { expTypeId, told }: Calculated = {}) =>
  readList<PropertyCell>({
    action: exp.expenseSetupPropertyFormulaCalculate({
      enoId: getState().user.session?.enoId,
      expTypeId,
      property,
    }),
    audit: told,
  });

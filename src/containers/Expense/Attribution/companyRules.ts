import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { Id } from '@vorund/korvo-util';
import type { AuditRecord } from '../../../helpers/audit';
import { readList } from '../../../helpers/read';
import { getState } from '../../../helpers/store';
import { audit, READ } from '../audit';

/** What expenses can belong to. The company keeps a record of who reads that for a whole report. */
export const readPropertyColumns = ({ isAudited = false } = {}) =>
  readList<PropertyColumn>({
    action: exp.expenseSetupPropertyColsGet(),
    audit: isAudited ? audit(READ, '获取费用属性列们') : undefined,
  });

interface Calculated {
  /** Of a line. */
  expTypeId?: Id | null;
  audit?: AuditRecord;
}

/** What expenses belong to, with what follows from it by the company's rules. */
export const calculateCells = (property: PropertyCell[], { expTypeId, audit }: Calculated = {}) =>
  readList<PropertyCell>({
    action: exp.expenseSetupPropertyFormulaCalculate({
      enoId: getState().user.session?.enoId,
      expTypeId,
      property,
    }),
    audit,
  });

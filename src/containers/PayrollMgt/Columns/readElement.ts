import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { ElementVariable, Pipe } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { Id } from '@vorund/korvo-util';
import { readList } from '../../../helpers/read';
import { elementAudit } from './audit';

/** The columns of an element. */
export const readVariables = (elementId?: Id, busy?: string) =>
  readList<ElementVariable>({
    action: payroll.elementVarsGet({ elementId }),
    audit: elementAudit(1, '元素项目获取', `元素项目获取elementId: ${elementId}`),
    busy,
  });

/** Its formulas, one text for each pay sheet. */
export const readPipes = (elementId?: Id, busy?: string) =>
  readList<Pipe>({
    action: payroll.elementPipesGet({ elementId }),
    audit: elementAudit(1, '元素公式获取', `元素公式获取elementId: ${elementId}`),
    busy,
  });

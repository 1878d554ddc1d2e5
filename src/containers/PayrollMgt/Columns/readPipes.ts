import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { Pipe } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { Id } from '@vorund/korvo-util';
import { readList } from '../../../helpers/read';
import { elementAudit } from './audit';

/** The formulas of an element, one text for each pay sheet. */
export const readPipes = (elementId?: Id, busy?: string) =>
  readList<Pipe>({
    action: payroll.elementPipesGet({ elementId }),
    audit: elementAudit(1, '元素公式获取', `元素公式获取elementId: ${elementId}`),
    busy,
  });

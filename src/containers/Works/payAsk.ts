import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayAsk } from '@vorund/korvo-payroll-model/lib/records/request';
import type { Id } from '@vorund/korvo-util';
import { getMoney } from '../../helpers/dateUtils';
import { readRecord } from '../../helpers/read';
import { getState } from '../../store';
import type { ReadRow } from './ReadRows';

export const readPayAsk = (askId: Id) =>
  readRecord({ action: payroll.payAskDetailGet({ sessionId: getState().user.sessionId, askId }) });

export const payAskRows = (ask: PayAsk): ReadRow[] => [
  ['薪酬表', ask.paySheetName],
  ['月份', `${ask.year}年${ask.seqInYear}月`],
  ['人数', ask.payEnoCount],
  ['应发合计', getMoney(ask.grossEarnSum)],
  ['实发合计', getMoney(ask.netPaySum)],
];

import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayAsk } from '@vorund/korvo-payroll-model/lib/records/request';
import type { Id } from '@vorund/korvo-util';
import type { ReadRow } from '../../../components/form/ReadRows';
import { getMoney } from '../../../helpers/money';
import { readRecord } from '../../../helpers/read';

export const readPayAsk = (askId: Id) => readRecord(payroll.payAskDetailGet({ askId }));

export const payAskRows = (ask: PayAsk): ReadRow[] => [
  ['薪酬表', ask.paySheetName],
  ['月份', ask.year && ask.seqInYear && `${ask.year}年${ask.seqInYear}月`],
  ['人数', ask.payEnoCount],
  ['应发合计', getMoney(ask.grossEarnSum)],
  ['实发合计', getMoney(ask.netPaySum)],
];

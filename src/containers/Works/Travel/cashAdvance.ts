import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { CashAdvance } from '@vorund/korvo-exp-model/lib/records/application';
import type { ReadRow } from '../../../components/form/ReadRows';
import { getDate } from '../../../helpers/dates';
import { getMoney } from '../../../helpers/money';
import { readRecord } from '../../../helpers/read';
import type { ReadContext, RequestedCashAdvance } from '../../../navigation/params/works';

const READERS = {
  'self-apply': { get: exp.myCashAdvanceDetailGet, reader: '获取我的' },
  'self-approve': { get: exp.expCashAdvanceApprovalDetailGet, reader: '审批人获取' },
};

export function readCashAdvance({ cashAdvanceId, requestId }: RequestedCashAdvance, context: ReadContext) {
  const { get, reader } = READERS[context];
  return readRecord({
    action: get({
      cashAdvanceId: Number(cashAdvanceId),
      afRequestId: requestId,
    }),
    audit: {
      methodName: `${reader}预支申请详情`,
      content: `手机端：${reader}id ${cashAdvanceId}, 审批请求id ${requestId} 预支申请详情`,
    },
  });
}

export const cashAdvanceRows = ({ head }: CashAdvance): ReadRow[] => [
  ['预支借款用途', head?.purpose],
  ['预支借款金额', `¥${getMoney(head?.amount)}`],
  ['预支还款时间', getDate(head?.planRepayDate)],
];

import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { FormTable } from '../../../components/form/formTable';
import type { ScreenProps } from '../../../navigation/routes';
import { ApplicationForm } from '../../../shared/approval/ApplicationForm';
import type { ApproverFields } from '../../../shared/approval/useApproverChoice';
import { type PurposeField, purposeRow } from './purposeRow';

interface Fields extends PurposeField, ApproverFields {
  amount?: string | null;
  planRepayDate?: string | null;
}

const ROWS: FormTable<Fields> = [
  purposeRow('预支借款用途'),
  { row: 'amount', field: 'amount', title: '预支借款金额', required: '请填写金额', isPositive: true },
  { row: 'date', field: 'planRepayDate', title: '预计还款时间' },
];

const submit = ({ purpose, amount, planRepayDate, approverList = [] }: Fields) => ({
  action: exp.myExpApplicationExpCashAdvanceApply({
    approverPidList: approverList.map(({ pid }) => pid),
    cashAdvance: { purpose, amount, planRepayDate },
  }),
  audit: { uiOperationId: 15, methodName: '预支申请', content: '手机端：预支申请' },
  busy: '正在提交',
});

/** Asks for money in advance of what will be spent. */
export default function SelfExpenseApplyExpCashAdvance({
  route,
}: ScreenProps<'SelfExpenseApplyExpCashAdvance'>) {
  return (
    <ApplicationForm
      transId="CASH_ADVANCE"
      table={() => ROWS}
      submit={submit}
      onSuccess={route.params?.onSuccess}
    />
  );
}

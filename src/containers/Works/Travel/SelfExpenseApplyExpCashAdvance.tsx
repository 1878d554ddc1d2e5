import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { FormTable } from '../../../components/form/formTable';
import { amountFault } from '../../../components/form/numbers';
import { useRecordForm } from '../../../components/form/useRecordForm';
import type { ScreenProps } from '../../../navigation/routes';
import { ApplicationForm } from '../../../shared/approval/ApplicationForm';
import { type ApproverFields, useApproverChoice } from '../../../shared/approval/useApproverChoice';
import { type PurposeField, purposeRow } from '../../../shared/travel/purposeRow';

interface Fields extends PurposeField, ApproverFields {
  amount?: string | null;
  planRepayDate?: string | null;
}

const ROWS: FormTable<Fields> = [
  purposeRow('预支借款用途'),
  {
    row: 'text',
    field: 'amount',
    title: '预支借款金额',
    required: '请填写金额',
    textInputKeyboardType: 'decimal-pad',
    check: (amount) => amountFault(amount, { isPositive: true }),
  },
  { row: 'date', field: 'planRepayDate', title: '预计还款时间' },
];

/** Asks for money in advance of what will be spent. */
export default function SelfExpenseApplyExpCashAdvance({
  route,
}: ScreenProps<'SelfExpenseApplyExpCashAdvance'>) {
  const approvers = useApproverChoice('CASH_ADVANCE');
  // The third row is for who receives a copy, which nobody does.
  const form = useRecordForm<Fields>(approvers.initial, () => [...ROWS, ...approvers.rows.slice(0, 2)]);

  const submit = ({ purpose, amount, planRepayDate, approverList = [] }: Fields) => ({
    action: exp.myExpApplicationExpCashAdvanceApply({
      approverPidList: approverList.map(({ pid }) => pid),
      cashAdvance: { purpose, amount, planRepayDate },
    }),
    audit: { uiOperationId: 15, methodName: '预支申请', content: '手机端：预支申请' },
    busy: '正在提交',
  });

  return (
    <ApplicationForm
      form={form}
      isWaiting={approvers.isLoading}
      submit={submit}
      onSuccess={route.params?.onSuccess}
    />
  );
}

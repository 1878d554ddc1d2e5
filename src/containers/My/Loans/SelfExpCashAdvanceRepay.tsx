import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Loaded } from '../../../components/list/Loaded';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { balanceText, readBalance } from './balance';

/** The only way of repaying that the phone offers. */
const WAY = { payMethodId: 4, payId: 1, payeeBankTypeId: 1 };

const SelfExpCashAdvanceRepay = () => (
  <Loaded load={readBalance}>{({ balance }) => <RepayForm balance={balance} />}</Loaded>
);

export default SelfExpCashAdvanceRepay;

function RepayForm({ balance }: { balance: number }) {
  const send = useSendAndLeave();
  const form = useRecordForm(
    { amount: String(balance) },
    ({ amount }): FormTable<{ amount: string }> => [
      {
        row: 'amount',
        field: 'amount',
        title: '还款额',
        unit: '元',
        autoFocus: true,
        isOffered: amount === String(balance),
        check: (amount) => faultOf(Number(amount), balance),
      },
    ],
  );

  async function repay() {
    const values = form.validate();
    if (!values) return;
    const { amount } = values;
    await send({
      action: exp.myCashAdvanceRepay({ repayAmount: Number(amount), ...WAY }),
      audit: {
        uiOperationId: 4,
        methodName: '还款',
        content: `手机端：还款额 ${amount}, 支付方式id 4, 支付交易id 1, 收款银行行别id 1`,
      },
      busy: '正在提交',
      done: '已提交',
      arrived: async () => {
        const now = await readBalance();
        return now && `目前的借款余额是 ${balanceText(now.balance)}`;
      },
    });
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="付款" onPress={repay} />
    </RecordForm>
  );
}

function faultOf(amount: number, balance: number) {
  if (amount > balance) return '还款额大于借款额';
  if (amount === 0) return '还款额不能为0';
  if (amount < 0) return '还款额必须大于0';
}

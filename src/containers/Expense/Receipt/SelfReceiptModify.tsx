import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { askToDelete } from '../../../components/ask';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { perform } from '../../../helpers/perform';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { audit, DELETE, READ, UPDATE } from '../audit';
import { readExpenseTypes } from '../companyRules';
import { acceptWarnings } from './acceptWarnings';
import { completeReceipt } from './receiptEdits';
import { useReceiptForm } from './useReceiptForm';

/** Corrects one of the employee's receipts. */
export default function SelfReceiptModify({ route }: ScreenProps<'SelfReceiptModify'>) {
  const { receiptId } = route.params;

  async function load() {
    const types = await readExpenseTypes();
    const receipt =
      types &&
      (await readRecord({
        action: exp.myReceiptDetailGet({ receiptId }),
        audit: audit(READ, '获取我的报销单详情', `获取我的报销单id ${receiptId}的报销单详情`),
      }));
    return receipt && { types, receipt };
  }

  return <Loaded load={load}>{(loaded) => <Correction {...loaded} {...route.params} />}</Loaded>;
}

interface Props extends ScreenParams {
  types: ExpenseType[];
  receipt: Receipt;
}

type ScreenParams = ScreenProps<'SelfReceiptModify'>['route']['params'];

function Correction({ types, receipt, receiptId, context }: Props) {
  const form = useReceiptForm(receipt, { types });

  const { saveAndLeave, leaveAfter } = useFormLeave(form, async (values) => {
    const corrected = completeReceipt(values.receipt, types);
    return (
      (await acceptWarnings(corrected)) &&
      perform({
        action: exp.myReceiptUpdate({ receipt: corrected }),
        audit: audit(UPDATE, '更新发票'),
        busy: '正在保存...',
        done: '保存成功',
      })
    );
  });

  const remove = () =>
    leaveAfter(() =>
      perform({
        action: exp.myReceiptDelete({ receiptId }),
        audit: audit(DELETE, '删除发票', `删除发票id ${receiptId}的发票`),
        busy: '正在删除...',
        done: '已删除',
      }),
    );
  const askToRemove = () => askToDelete(undefined, remove);

  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });
  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
      {context !== 'draft' && <SaveButton title="删除该发票" kind="danger" onPress={askToRemove} />}
    </RecordForm>
  );
}

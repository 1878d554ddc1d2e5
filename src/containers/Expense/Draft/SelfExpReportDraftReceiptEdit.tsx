import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import { RecordForm } from '../../../components/form/RecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { audit, UPDATE } from '../audit';
import { readExpenseTypes } from '../companyRules';
import { completeReceipt } from '../Receipt/receiptEdits';
import { useReceiptForm } from '../Receipt/useReceiptForm';
import { updateDraft } from './draftChanges';

type Props = ScreenProps<'SelfExpReportDraftReceiptEdit'>;

/** Corrects a receipt within the open draft, to be kept or dropped with it. */
export default function SelfExpReportDraftReceiptEdit(props: Props) {
  return <Loaded load={readExpenseTypes}>{(types) => <Correction {...props} types={types} />}</Loaded>;
}

function Correction({ route, types }: Props & { types: ExpenseType[] }) {
  const form = useReceiptForm(route.params.draftReceipt, { types, needsDate: true });

  const { saveAndLeave } = useFormLeave(form, ({ receipt }) =>
    updateDraft({
      action: exp.expReportDraftReceiptUpdate({ receipt: completeReceipt(receipt, types) }),
      audit: audit(UPDATE, '报销单草稿发票更新'),
      busy: '正在保存...',
      done: '保存成功',
    }),
  );

  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });
  return <RecordForm form={form} />;
}

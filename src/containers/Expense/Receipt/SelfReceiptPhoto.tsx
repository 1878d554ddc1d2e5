import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Id } from '@vorund/korvo-util';
import { useId } from 'react';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { RecordForm } from '../../../components/form/RecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { TextButton } from '../../../components/TextButton';
import { perform } from '../../../helpers/perform';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { ADD, audit } from '../audit';
import { readExpenseTypes } from '../companyRules';
import { acceptWarnings } from './acceptWarnings';
import { newestReceipt } from './newestReceipt';
import { putIntoDraft } from './putIntoDraft';
import { ReceiptPhoto } from './ReceiptPhoto';
import { readByHand } from './readByHand';
import { completeReceipt, openedReceipt } from './receiptEdits';
import type { ReceiptFields } from './receiptRows';
import { useReceiptForm } from './useReceiptForm';

/** What the service has read from a photo, for the employee to look through and keep. */
export default function SelfReceiptPhoto(props: ScreenProps<'SelfReceiptPhoto'>) {
  return <Loaded load={readExpenseTypes}>{(types) => <NewReceipt {...props} types={types} />}</Loaded>;
}

function NewReceipt({
  navigation,
  route,
  types,
}: ScreenProps<'SelfReceiptPhoto'> & { types: ExpenseType[] }) {
  const { files, recognition, context, selectedIds = [], switchToDraftList, onDone } = route.params;
  const [file] = files;
  const { fileId, fileName, isReceiptImg } = file;
  const screen = useId();

  // What could not be read is kept with its photo, too.
  const unread = { attaches: [{ fileId, fileName, isReceiptImg }] };
  const form = useReceiptForm(recognition?.receipt ?? unread, {
    types,
    hasNumber: true,
    photo: (
      <>
        <HeadingRow title="预览" />
        <ReceiptPhoto uri={file.uri} fileName={file.fileName} ratio={file.height / file.width} />
      </>
    ),
  });

  /** Gives the ids under which the service keeps the receipt. */
  async function add(values: ReceiptFields) {
    const receipt = completeReceipt(values.receipt, types);
    if (!(await acceptWarnings(receipt))) return;
    const added = await perform<Id | Id[]>(
      {
        action:
          context === 'draft'
            ? exp.myReceiptBatchAdd({ context, receipts: [receipt] })
            : exp.myReceiptAdd({ receipt }),
        audit: audit(ADD, '添加发票'),
        busy: '正在保存...',
        done: '添加成功',
        arrived: newestReceipt,
      },
      screen,
    );
    return added && [added.data].flat();
  }

  const { saveAndLeave, leaveAfter } = useFormLeave(form, async (values) => {
    const ids = await add(values);
    if (ids) onDone?.(context === 'draft' ? ids : [...selectedIds, ...ids]);
    return ids;
  });

  async function saveIntoDraft() {
    let kept: Id[] | undefined;
    await leaveAfter(async () => {
      const values = form.validate();
      const ids = values && (await add(values));
      // Nothing opens over another screen. The receipt stands among the others.
      if (navigation.isFocused()) kept = ids;
      return ids;
    });
    if (kept) await putIntoDraft(kept, { switchToDraftList, onDone: () => onDone?.('draft') });
  }

  async function readAgain() {
    const isOpen = () => navigation.getState().routes.some(({ key }) => key === route.key);
    const receipt = recognition && (await readByHand(recognition.id, isOpen));
    if (receipt) form.set({ receipt: openedReceipt(receipt) });
  }

  useHeader({
    left: <HeaderTextButton title="取消" onPress={() => navigation.goBack()} />,
    right: <HeaderTextButton title="保存" onPress={saveAndLeave} />,
  });
  return (
    <RecordForm
      form={form}
      footer={
        <BottomBar>
          {context ? (
            <Button title="保存" onPress={saveAndLeave} style={{ flex: 1 }} />
          ) : (
            <Button title="保存并放入报销单" onPress={saveIntoDraft} style={{ flex: 1 }} />
          )}
        </BottomBar>
      }
    >
      {recognition && <TextButton title="不满意，重新识别" onPress={readAgain} />}
    </RecordForm>
  );
}

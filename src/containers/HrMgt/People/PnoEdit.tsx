import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import type { ScreenProps } from '../../../navigation/routes';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';

interface Values {
  pno: string | null;
}

/** Some companies have letters in their job numbers. */
const table = ({ pno }: Values): FormTable<Values> => [
  {
    row: 'text',
    field: 'pno',
    title: '工号',
    placeholder: '请输入工号',
    autoFocus: true,
    textInputKeyboardType: /\D/.test(pno ?? '') ? 'default' : 'number-pad',
  },
];

/** The number on the badge. */
export default function PnoEdit({ route }: ScreenProps<'PnoEdit' | 'PersonPnoEdit'>) {
  const { pid, pno = '' } = 'person' in route.params ? route.params.person : route.params;
  const form = useRecordForm({ pno }, table);
  const send = useSendAndLeave();
  const save = () =>
    send({ action: hr.personPnoUpdate({ pid, pno: form.values.pno ?? '' }), busy: '正在保存' });
  return (
    <RecordForm form={form}>
      <SaveButton title="保存修改" onPress={save} />
    </RecordForm>
  );
}

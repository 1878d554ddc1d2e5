import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { ScreenProps } from '../../../navigation/routes';
import type { RecordEditor } from '../../../shared/records/recordEditor';
import { RecordEditPage } from '../RecordEditPage';

interface Numbered {
  pno?: string | null;
}

const editorOf = (known: Numbered['pno']): RecordEditor<Numbered> => ({
  valuesOf: ({ pno }) => ({ pno: pno ?? '' }),
  table: () => [
    {
      row: 'text',
      field: 'pno',
      title: '工号',
      placeholder: '请输入工号',
      autoFocus: true,
      // Some companies have letters in their job numbers.
      textInputKeyboardType: /^\d+$/.test(known ?? '') ? 'number-pad' : 'default',
    },
  ],
  recordOf: (values) => values,
});

/** The number on the badge. */
export default function PnoEdit({ route }: ScreenProps<'PnoEdit' | 'PersonPnoEdit'>) {
  const { pid, pno } = 'person' in route.params ? route.params.person : route.params;
  return (
    <RecordEditPage
      editor={editorOf(pno)}
      record={{ pno }}
      button="保存修改"
      keep={({ pno }) => hr.personPnoUpdate({ pid, pno: pno ?? '' })}
    />
  );
}

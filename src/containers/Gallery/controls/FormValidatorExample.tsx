import type { ChosenRow } from '../../../components/form/choices';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { checkBy } from '../../../helpers/checkBy';
import { idnoValidator } from '../../../helpers/validators';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { useOutcome } from './useOutcome';

const initial = {
  gender: { id: '1', name: '女' } as ChosenRow | null,
  idType: { id: 1, name: '居民身份证' } as ChosenRow | null,
  idno: '' as string | null,
};

const titleWidth = 150;

const table = ({ idType, gender }: typeof initial): FormTable<typeof initial> => [
  {
    row: 'choice',
    field: 'gender',
    title: '性别',
    titleWidth,
    required: '务必选择',
    pick: fromDictionary('dic_gender', '选择性别'),
  },
  {
    row: 'choice',
    field: 'idType',
    title: '证件类型',
    titleWidth,
    required: '务必输入',
    pick: fromDictionary('dic_id_type', '选择证件类型'),
    changes: (idType) => ({ idType, idno: '' }),
  },
  {
    row: 'text',
    field: 'idno',
    title: '证件号码',
    titleWidth,
    required: '务必录入证件号码',
    check: checkBy(
      idnoValidator,
      {},
      { idTypeId: idType?.id ?? null, genderId: gender?.id, ignoreCheckCharacter: true },
    ),
  },
];

export default function FormValidatorExample() {
  const form = useRecordForm(initial, table, { isQuiet: true });
  return (
    <RecordForm form={form}>
      <SaveButton title="提交" onPress={useOutcome(form)} />
    </RecordForm>
  );
}

import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { FormTable } from '../../../src/components/form/formTable';
import { partRows } from '../../../src/components/form/partRows';
import { RecordForm } from '../../../src/components/form/RecordForm';
import { TextInputRow } from '../../../src/components/form/TextInputRow';
import { useRecordForm } from '../../../src/components/form/useRecordForm';
import { HeaderTextButton } from '../../../src/components/HeaderButtons';
import { Divider } from '../../../src/components/Spacers';
import { useHeader } from '../../../src/navigation/useHeader';

type Person = { [member in 'name' | 'gender' | 'birthDate' | 'isPrimary']?: string | null };

interface Fields {
  people: Person[];
}

const PEOPLE = { people: Array.from({ length: 10 }, (): Person => ({})) };

const rowsOf = ({ name }: Person): FormTable<Person> => [
  <Divider key="above" />,
  { row: 'text', field: 'name', title: '姓名', required: '请填写姓名', textInputStyle: { height: 44 } },
  {
    row: 'option',
    field: 'gender',
    title: '性别',
    options: ['男', '女'].map((label) => ({ label, value: label })),
  },
  {
    row: 'date',
    field: 'birthDate',
    title: '出生日期',
    check: (date) => (date ? undefined : '必须选择出生日期'),
  },
  { row: 'flag', field: 'isPrimary', title: name ? '是否主联系人' : '主联系人' },
];

/** Ten people of four rows each. */
const table = ({ people }: Fields): FormTable<Fields> =>
  people.flatMap((person, part) =>
    partRows({
      field: 'people',
      part,
      values: person,
      rows: rowsOf(person),
      put: (patch) => people.map((one) => (one === person ? { ...person, ...patch } : one)),
    }),
  );

export function Form() {
  const form = useRecordForm<Fields>(PEOPLE, table);
  useHeader({ right: <HeaderTextButton title="保存" onPress={() => void form.validate()} /> });
  return <RecordForm form={form} />;
}

/** The floor: one row, and nothing else. */
export function BareInput() {
  const [name, setName] = useState<string | null>('');
  return (
    <ScrollView>
      <TextInputRow title="姓名" value={name} onChange={setName} />
    </ScrollView>
  );
}

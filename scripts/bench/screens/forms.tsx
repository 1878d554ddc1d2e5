import { useState } from 'react';
import { ScrollView } from 'react-native';
import type { FormTable } from '../../../src/components/form/formTable';
import { RecordForm } from '../../../src/components/form/RecordForm';
import { TextInputRow } from '../../../src/components/form/TextInputRow';
import { useRecordForm } from '../../../src/components/form/useRecordForm';
import { HeaderTextButton } from '../../../src/components/HeaderButtons';
import { Divider } from '../../../src/components/Spacers';
import { useHeader } from '../../../src/navigation/useHeader';

type Fields = Record<`${'name' | 'gender' | 'birthDate' | 'isPrimary'}${number}`, string | null>;

/** Ten people of four rows each. */
const table = (values: Fields): FormTable<Fields> =>
  Array.from(
    { length: 10 },
    (_, place): FormTable<Fields> => [
      <Divider key={`person${place}`} />,
      {
        row: 'text',
        field: `name${place}`,
        title: '姓名',
        required: '请填写姓名',
        textInputStyle: { height: 44 },
      },
      {
        row: 'option',
        field: `gender${place}`,
        title: '性别',
        options: ['男', '女'].map((label) => ({ label, value: label })),
      },
      {
        row: 'date',
        field: `birthDate${place}`,
        title: '出生日期',
        check: (date) => (date ? undefined : '必须选择出生日期'),
      },
      {
        row: 'flag',
        field: `isPrimary${place}`,
        title: values[`name${place}`] ? '是否主联系人' : '主联系人',
      },
    ],
  ).flat();

export function Form() {
  const form = useRecordForm<Fields>({}, table);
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

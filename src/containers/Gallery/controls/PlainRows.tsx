import { type ComponentProps, type ReactNode, useState } from 'react';
import { AppText } from '../../../components/AppText';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { LongTextRow } from '../../../components/form/LongTextRow';
import { PickerSelectRow } from '../../../components/form/PickerSelectRow';
import { TextInputRow } from '../../../components/form/TextInputRow';
import { IconPayrollMgt } from '../../../components/icons';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider } from '../../../components/Spacers';
import { showAlert } from '../../../components/showAlert';

const icon = <IconPayrollMgt width={29} height={29} />;
const tell = (text: string) => () => showAlert(text);
const onPress = tell('TextItem onPress');

const VALUES: ComponentProps<typeof FormFieldRow>[] = [
  {},
  { icon },
  { align: 'right' },
  { align: 'right', onPress },
  { align: 'right', icon, renderTitle: () => <AppText>标题</AppText>, onPress },
];

const INPUTS: ComponentProps<typeof TextInputRow>[] = [
  {},
  { title: '标题很长标题很长', titleWidth: 150 },
  { required: true },
  { editable: false, value: '内容内容内容' },
  { align: 'right' },
];

function Input(row: ComponentProps<typeof TextInputRow>) {
  const [value, setValue] = useState(row.value);
  return <TextInputRow title="标题" {...row} value={value} onChange={setValue} />;
}

function LongInput() {
  const [value, setValue] = useState<string | null>(null);
  return <LongTextRow title="标题" value={value} onChange={setValue} />;
}

const Group = ({ title, children }: { title: string; children?: ReactNode }) => (
  <>
    <Divider />
    <HeadingRow title={title} />
    {children}
  </>
);

/** Rows of every kind without a form. */
export const PlainRows = () => (
  <>
    <HeadingRow title="不用 Item 示例" />
    <MenuRow title="原始 MenuRow" onPress={() => {}} />
    <FormFieldRow title="不用 Item 标题" titleWidth="auto" value="" onPress={() => {}} />
    <Group title="TextItem 示例">
      {VALUES.map((row, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows never move
        <FormFieldRow key={place} title="标题" value="内容内容内容内容内容" {...row} />
      ))}
    </Group>
    <Group title="TextInputItem 示例">
      {INPUTS.map((row, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows never move
        <Input key={place} {...row} />
      ))}
    </Group>
    <Group title="MultilineTextInputItem 示例">
      <LongInput />
    </Group>
    <Group title="SelectItem 示例">
      <PickerSelectRow title="标题" onPress={tell('SelectItem onPress')} />
      <PickerSelectRow title="标题" required onPress={tell('SelectItem onPress')} />
    </Group>
    <Group title="DatePickerItem 示例" />
  </>
);

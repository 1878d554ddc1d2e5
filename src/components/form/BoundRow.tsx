import type { ComponentProps, ComponentType } from 'react';
import { BoolItem } from './BoolItem';
import { DateSelectRow } from './DateSelectRow';
import type { Bound, FieldRow, RowKind } from './formTable';
import { LongTextRow } from './LongTextRow';
import { OptionSelectRow } from './OptionSelectRow';
import { PeopleRow } from './PeopleRow';
import { PickerSelectRow } from './PickerSelectRow';
import { TextInputRow } from './TextInputRow';
import type { RecordFormState } from './useRecordForm';

interface Picked<T> {
  value: T;
  pick(value: T): Promise<T>;
  onChange(value: T): void;
}

const PickedRow = ({ pick, onChange, ...row }: Picked<unknown> & ComponentProps<typeof PickerSelectRow>) => (
  <PickerSelectRow {...row} onPress={async () => onChange(await pick(row.value))} />
);

type People = Record<string, unknown>[];

function PickedPeople({ pick, onChange, ...row }: Picked<People> & ComponentProps<typeof PeopleRow>) {
  const { value, idKey = 'pid', nameKey = 'fullname' } = row;
  return (
    <PeopleRow
      {...row}
      {...{ idKey, nameKey }}
      dataSource={value}
      onAdd={async () => onChange(await pick(value))}
      onDeleteItem={(id) => onChange(value.filter((person) => person[idKey] !== id))}
    />
  );
}

// biome-ignore lint/suspicious/noExplicitAny: the table's types see to it that each row gets its own settings
const ROWS: Record<Exclude<RowKind, 'own'> | 'named', ComponentType<any>> = {
  text: TextInputRow,
  longText: LongTextRow,
  choice: PickedRow,
  named: PickedRow,
  option: OptionSelectRow,
  date: DateSelectRow,
  flag: BoolItem,
  people: PickedPeople,
};

interface Props<V extends object> {
  row: FieldRow<V>;
  form: RecordFormState<V>;
}

/** One row of a table, with its value and its errors. */
export function BoundRow<V extends object>({ row, form }: Props<V>) {
  const { field, required } = row;
  const bound: Bound<never> = {
    ...row,
    form,
    field: field as string,
    required: Boolean(required),
    value: form.values[field] as never,
    onChange: (value) => form.change(field, value),
    fill: (value) => form.set({ [field]: value } as object),
  };
  if (row.row === 'own') return row.draw(bound);
  const Row = ROWS[row.row];
  return <Row {...bound} />;
}

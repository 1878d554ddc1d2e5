import { type ComponentProps, type ComponentType, memo, type Ref } from 'react';
import { View } from 'react-native';
import { looksAlike } from '../looksAlike';
import { AmountRow } from './AmountRow';
import { BoolItem } from './BoolItem';
import { DateSelectRow } from './DateSelectRow';
import type { Bound, FieldRow, RowKind } from './formTable';
import { LongTextRow } from './LongTextRow';
import { OptionSelectRow } from './OptionSelectRow';
import { PeopleRow } from './PeopleRow';
import { PickerSelectRow } from './PickerSelectRow';
import { TextInputRow } from './TextInputRow';
import type { RecordFormState } from './useRecordForm';
import { WholeNumberRow } from './WholeNumberRow';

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
  amount: AmountRow,
  wholeNumber: WholeNumberRow,
  choice: PickedRow,
  named: PickedRow,
  option: OptionSelectRow,
  date: DateSelectRow,
  flag: BoolItem,
  people: PickedPeople,
};

interface Props<V extends object> {
  row: FieldRow<V>;
  value: unknown;
  errors?: string[];
  actions: RecordFormState<V>['actions'];
  place?: Ref<View>;
}

function AnyRow<V extends object>({ row, value, errors = [], actions, place }: Props<V>) {
  const field = row.field as string;
  const bound: Bound<never> = {
    ...row,
    field,
    form: { errors: { [field]: errors } },
    required: Boolean(row.required),
    value: value as never,
    onChange: (value) => actions.change(row.field, value),
    fill: (value) => actions.set({ [field]: value } as object),
  };
  const draw = () => {
    if (row.row === 'own') return row.draw(bound);
    const Row = ROWS[row.row];
    return <Row {...bound} pick={(value: unknown) => actions.pick(row.field, value)} />;
  };
  return <View ref={place}>{draw()}</View>;
}

/** Not compared: the table makes these anew at every keystroke, and they are looked up when they are needed. */
const ASKED_LATER = ['check', 'changes', 'pick', 'value'];

const settingsAlike = <Row extends object>(one: Row, other: Row) =>
  Object.keys({ ...one, ...other }).every(
    (key) => ASKED_LATER.includes(key) || looksAlike(one[key as keyof Row], other[key as keyof Row]),
  );

/** One row of a table, drawn again only when something changes that it shows. */
export const BoundRow = memo(
  AnyRow,
  (before, now) =>
    before.place === now.place &&
    looksAlike(before.value, now.value) &&
    looksAlike(before.errors, now.errors) &&
    settingsAlike(before.row, now.row),
) as typeof AnyRow;

import { type ComponentProps, type ComponentType, memo, type Ref } from 'react';
import { View } from 'react-native';
import { looksAlike } from '../looksAlike';
import { tellPeopleApart } from '../tellApart';
import { AmountRow } from './AmountRow';
import { BoolItem } from './BoolItem';
import { DateSelectRow } from './DateSelectRow';
import type { Bound, RowKind } from './formTable';
import { LongTextRow } from './LongTextRow';
import { OptionSelectRow } from './OptionSelectRow';
import { PeopleRow } from './PeopleRow';
import { PickerSelectRow } from './PickerSelectRow';
import type { PlacedRow } from './placedRows';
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

interface Dated {
  onChange(date: string | null): void;
}

const DateRow = ({ onChange, ...row }: Dated & ComponentProps<typeof DateSelectRow>) => (
  <DateSelectRow {...row} onChange={onChange} onClear={row.required ? undefined : () => onChange(null)} />
);

type People = Record<string, unknown>[];

function PickedPeople({ pick, onChange, ...row }: Picked<People> & ComponentProps<typeof PeopleRow>) {
  const { value, idKey = 'pid', nameKey = 'fullname' } = row;
  const people = value ?? [];
  const nameOf = tellPeopleApart(people);
  return (
    <PeopleRow
      {...row}
      {...{ idKey, nameKey }}
      dataSource={people.map((person) => ({ ...person, [nameKey]: nameOf(person) }))}
      onAdd={async () => onChange(await pick(value))}
      onDeleteItem={(id) => onChange(people.filter((person) => person[idKey] !== id))}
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
  date: DateRow,
  flag: BoolItem,
  people: PickedPeople,
};

interface Props {
  row: PlacedRow;
  errors?: string[];
  actions: RecordFormState<object>['actions'];
  place?: Ref<View>;
}

function AnyRow({ row, errors = [], actions, place }: Props) {
  const { name, field } = row;
  const bound: Bound<unknown> = {
    ...row,
    form: { errors: { [field]: errors } },
    required: Boolean(row.required),
    onChange: (value) => actions.change(name, value),
    fill: (value) => actions.set(actions.rowOf(name)?.changes(value) ?? {}),
  };
  const draw = () => {
    if (row.row === 'own') return row.draw(bound);
    const Row = ROWS[row.row];
    return <Row {...bound} pick={(value: unknown) => actions.rowOf(name)?.pick?.(value)} />;
  };
  return <View ref={place}>{draw()}</View>;
}

/** Not compared: the table makes these anew at every keystroke, and they are looked up when they are needed. */
const ASKED_LATER = ['check', 'changes', 'pick'];

const settingsAlike = <Row extends object>(one: Row, other: Row) =>
  Object.keys({ ...one, ...other }).every(
    (key) => ASKED_LATER.includes(key) || looksAlike(one[key as keyof Row], other[key as keyof Row]),
  );

/** One row of a table, drawn again only when something changes that it shows. */
export const BoundRow = memo(
  AnyRow,
  (before, now) =>
    before.place === now.place && looksAlike(before.errors, now.errors) && settingsAlike(before.row, now.row),
);

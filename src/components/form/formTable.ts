import type { Id } from '@vorund/korvo-util';
import type { ComponentProps, JSXElementConstructor, ReactElement } from 'react';
import type { AmountRow } from './AmountRow';
import type { BoolItem } from './BoolItem';
import type { ChoiceIn, ChosenRow } from './choices';
import type { DateSelectRow } from './DateSelectRow';
import type { FormRowProps } from './FormRow';
import type { LongTextRow } from './LongTextRow';
import type { OptionSelectRow } from './OptionSelectRow';
import type { PeopleRow } from './PeopleRow';
import type { PickerSelectRow } from './PickerSelectRow';
import type { TextInputRow } from './TextInputRow';
import type { WholeNumberRow } from './WholeNumberRow';

// biome-ignore lint/suspicious/noExplicitAny: rows of every kind
type Settings<Row extends JSXElementConstructor<any>> = Omit<ComponentProps<Row>, keyof Bound<unknown>>;

/** What a form gives to the row of a field. */
export interface Bound<T> extends Pick<FormRowProps, 'required' | 'form' | 'field'> {
  title: string;
  value: T;
  /** A person has changed it. */
  onChange(value: T): void;
  /** Puts in a value that follows from others. It does not count as an edit. */
  fill(value: T): void;
}

/** The kinds of row, and the settings of each. `pick` opens a picker with the current value. */
interface Kinds<T> {
  text: Settings<typeof TextInputRow>;
  longText: Settings<typeof LongTextRow>;
  /** Holds the text as typed. */
  amount: string extends T ? Settings<typeof AmountRow> : never;
  /** Holds a number. */
  wholeNumber: number extends T ? Settings<typeof WholeNumberRow> : never;
  choice: Settings<typeof PickerSelectRow> & { pick(value: T): Promise<T> };
  option: Settings<typeof OptionSelectRow>;
  date: Settings<typeof DateSelectRow>;
  flag: Settings<typeof BoolItem>;
  people: Settings<typeof PeopleRow> & { pick(value: T): Promise<T> };
  own: { draw(bound: Bound<T>): ReactElement };
}

export type RowKind = keyof Kinds<unknown>;

/** The rules of a field whose row holds a value of type `T`. */
interface Rules<V, T> {
  title: string;
  /** Marks the row. A text takes the place of the usual message under an empty one. */
  required?: boolean | string;
  /** Says what is wrong with a value. Asked when the form is saved, of an empty field too. */
  check?(value: T): string | undefined;
  /** The changes that a new value makes, if not just to its own field. Returning nothing refuses the value. */
  changes?(value: T): Partial<V> | undefined;
}

interface Field<V, K extends keyof V> extends Rules<V, V[K]> {
  field: K;
  /** Tells the rows of one field apart. */
  part?: Id;
  /** Shown in place of what the field has. */
  value?: V[K];
}

export type FieldRow<V> = {
  [K in keyof V]-?: {
    [Kind in keyof Kinds<V[K]>]: { row: Kind } & Field<V, K> & Kinds<V[K]>[Kind];
  }[keyof Kinds<V[K]>];
}[keyof V];

type Chosen = ChosenRow | null;

/** A choice that the record keeps in two members. */
type NamedRow<V> = {
  [F in ChoiceIn<V>]: { row: 'named'; field: F } & Rules<V, Chosen> & Kinds<Chosen>['choice'];
}[ChoiceIn<V>];

/** The rows of a form as they stand with its current values: a field without a row is neither checked nor saved. */
export type FormTable<V> = (FieldRow<V> | NamedRow<V> | ReactElement | false | null | undefined)[];

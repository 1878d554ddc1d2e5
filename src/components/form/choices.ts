import type { Choice, Id } from '@vorund/korvo-util';

/** A row of a dictionary, as a form holds it. */
export interface ChosenRow {
  id: Id | null;
  name?: string | null;
}

/** A record keeps a choice in two members, such as `genderId` and `genderName`. */
export function choiceOf<Field extends string>(record: Choice<Field>, field: Field): ChosenRow | null {
  const { [`${field}Id`]: id, [`${field}Name`]: name } = record as Record<string, Id | null | undefined>;
  return id == null || id === '' ? null : { id, name: name as string };
}

/** The two members that keep a choice; both are empty without one. */
export const membersOf = <Field extends string>(field: Field, chosen?: Partial<ChosenRow> | null) =>
  ({ [`${field}Id`]: chosen?.id, [`${field}Name`]: chosen?.name }) as Choice<Field>;

/** The fields that a record keeps as a choice: "gender" for `genderId` and `genderName`. */
export type ChoiceIn<V> = {
  [K in keyof V]-?: K extends `${infer F}Id` ? (`${F}Name` extends keyof V ? F : never) : never;
}[keyof V];

/** What a service takes that knows the names itself: a record without the names of its choices. */
export function idsAlone<V extends object>(record: V) {
  const members = Object.entries(record).filter(
    ([member]) => !(member.endsWith('Name') && member.replace(/Name$/, 'Id') in record),
  );
  return Object.fromEntries(members) as Omit<V, `${ChoiceIn<V>}Name`>;
}

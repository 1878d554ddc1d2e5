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

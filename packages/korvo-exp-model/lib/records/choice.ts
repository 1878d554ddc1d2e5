import type { Id } from '@vorund/korvo-util';

/** A choice from a dictionary or a list travels as its id and its name. */
export type Choice<Field extends string> = { [F in Field as `${F}Id`]?: Id | null } & {
  [F in Field as `${F}Name`]?: string | null;
};

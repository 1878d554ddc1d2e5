/** The services send the same id now as a number, now as a text: compare ids as texts. */
export type Id = string | number;

/** A choice from a dictionary or a list travels as its id and its name. */
export type Choice<Field extends string> = { [F in Field as `${F}Id`]?: Id | null } & {
  [F in Field as `${F}Name`]?: string | null;
};

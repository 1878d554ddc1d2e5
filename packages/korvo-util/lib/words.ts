/** Lists of names are written as texts. */
export const words = (text: string): string[] => text.match(/\S+/g) ?? [];

/** The words of a text whose parts stand one blank apart, as a type. */
export type Words<T extends string> = T extends `${infer Head} ${infer Tail}`
  ? Head | Words<Tail>
  : T extends ''
    ? never
    : T;

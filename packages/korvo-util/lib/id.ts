/** The services send the same id now as a number, now as a text: compare ids as texts. */
export type Id = string | number;

/** Services keep what they get nothing of: what a person has emptied goes as null. */
export const withEmptied = <R extends object>(record: R, known: object): R => {
  const emptied = Object.entries(record).flatMap(([member, value]) =>
    value === undefined && (known as Record<string, unknown>)[member] != null ? [[member, null]] : [],
  );
  return { ...record, ...Object.fromEntries(emptied) };
};

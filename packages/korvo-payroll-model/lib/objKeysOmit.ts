/** A copy of a record without the named fields and without those that are null. */
export const objKeysOmit = <T extends object>(record: T | null | undefined, names: string[] = []) =>
  Object.fromEntries(
    Object.entries(record ?? {}).filter(([name, value]) => value !== null && !names.includes(name)),
  ) as Partial<T>;

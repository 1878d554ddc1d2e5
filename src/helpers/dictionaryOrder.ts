export const { compare: compareChinese } = new Intl.Collator('zh-Hans-CN');

/**
 * Records by their names, as a Chinese dictionary lists them. A phone compares Chinese
 * texts slowly, so it is asked for the order of the characters alone.
 */
export function byDictionaryOrder<T>(records: T[], nameOf: (record: T) => string | undefined): T[] {
  const characters = new Set(records.flatMap((record) => [...(nameOf(record) ?? '')]));
  const places = new Map([...characters].sort(compareChinese).map((character, place) => [character, place]));
  const keyOf = (name = '') => String.fromCharCode(...[...name].map((one) => places.get(one) ?? 0));
  return records
    .map((record) => ({ record, key: keyOf(nameOf(record)) }))
    .sort((a, b) => Number(a.key > b.key) - Number(a.key < b.key))
    .map(({ record }) => record);
}

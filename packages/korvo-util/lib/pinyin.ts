/** Sorts records in place by the pinyin of a field. Records without a text there come last. */
export function sortByPinyin<T extends object>(list: T[], field: keyof T): T[] {
  // Made here, as every launch would wait for the order of all Chinese characters.
  const collator = new Intl.Collator('zh-Hans-CN');
  const text = (record: T) => {
    const value = record?.[field];
    return typeof value === 'string' && value !== '' ? value : null;
  };
  return list.sort((a, b) => {
    const [left, right] = [text(a), text(b)];
    if (left === null || right === null) return Number(left === null) - Number(right === null);
    return collator.compare(left, right);
  });
}

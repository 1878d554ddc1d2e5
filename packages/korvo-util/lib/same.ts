const isNothing = (value: unknown) =>
  value == null || value === '' || (Array.isArray(value) && value.length === 0);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

/**
 * Whether two values say the same, lists and records by what they hold. As the services do, it takes the number 1 and the
 * text "1" for one, and whatever is empty for another word for absent.
 */
export function isSame(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (isNothing(one) || isNothing(other)) return isNothing(one) && isNothing(other);
  if (!isRecord(one) || !isRecord(other))
    return !isRecord(one) && !isRecord(other) && String(one) === String(other);
  return Object.keys({ ...one, ...other }).every((key) => isSame(one[key], other[key]));
}

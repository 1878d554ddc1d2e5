const isNothing = (value: unknown) =>
  value == null || value === '' || (Array.isArray(value) && value.length === 0);

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !(value instanceof Date);

function isAlike(one: unknown, other: unknown, textOf: (value: unknown) => string): boolean {
  if (one === other) return true;
  if (isNothing(one) || isNothing(other)) return isNothing(one) && isNothing(other);
  if (!isRecord(one) || !isRecord(other))
    return !isRecord(one) && !isRecord(other) && textOf(one) === textOf(other);
  return Object.keys({ ...one, ...other }).every((key) => isAlike(one[key], other[key], textOf));
}

/**
 * Whether two values say the same, lists and records by what they hold. As the services do, it takes the number 1 and the
 * text "1" for one, and whatever is empty for another word for absent.
 */
export const isSame = (one: unknown, other: unknown) => isAlike(one, other, String);

const MIDNIGHT = /^(\d{4}-\d\d-\d\d)[T ]00:00(:00(\.0+)?)?Z?$/;
const LAST_ZEROS = /^(-?\d*)\.0*$|^(-?\d*\.\d*[1-9])0+$/;

const plainText = (value: unknown) => String(value).replace(MIDNIGHT, '$1').replace(LAST_ZEROS, '$1$2');

/**
 * The same for what a service has told: one time an amount is 5000 and another time "5000.00", and a day may come with its
 * midnight. Not for what is being typed, where "10." is on its way to 10.05.
 */
export const isToldAlike = (one: unknown, other: unknown) => isAlike(one, other, plainText);

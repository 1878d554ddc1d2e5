import { isValidElement } from 'react';

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** Whether two values would be drawn the same: elements, styles and texts by what they say, functions only as the same. */
export function looksAlike(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isObject(one) || !isObject(other)) return false;
  if (isValidElement(one))
    return isValidElement(other) && one.type === other.type && looksAlike(one.props, other.props);
  return Object.keys({ ...one, ...other }).every((key) => looksAlike(one[key], other[key]));
}

import type { Json } from '@vorund/korvo-util';

type Key = string | number;

/** The records of a service's answer. Null is an empty list, and what is no record is left out. */
export const listOf = <Row extends object>(data: Row[] | null | undefined): Row[] =>
  Array.isArray(data) ? data.filter((row) => typeof row === 'object' && row !== null) : [];

/** Shortens a file name in the middle, so that its extension stays in sight. */
export function getEllipsisFilename(name?: string | null, maximum = 20) {
  const half = Math.floor(Math.max(maximum, 10) / 2);
  if (!name || name.length <= half * 2) return name;
  return `${name.slice(0, half)}...${name.slice(-half)}`;
}

export const trim = (text?: string | null) => (text ? text.trim() : null);

export const hasKey = (record: object | null | undefined, key?: Key) =>
  Boolean(record) && key !== undefined && Object.hasOwn(record as object, key);

const isPresent = (value: unknown) => Boolean(value) || value === 0;

/** The records of a list by one field, those without it first. */
export function sort(key: Key | undefined, list: Json[]): Json[] {
  const records = list.filter((member) => member instanceof Object);
  if (!isPresent(key)) return records;
  return records.sort((a, b) => {
    const [left, right] = [a[key as Key], b[key as Key]];
    if (!isPresent(left) || !isPresent(right)) return Number(isPresent(left)) - Number(isPresent(right));
    if (typeof left === 'number' && typeof right === 'number') return left - right;
    if (typeof left === 'string' && typeof right === 'string') return left.localeCompare(right);
    throw new Error('unsupported datatype');
  });
}

/** A list by one or several fields, "asc" or "desc"; what lacks the field counts as the greatest. */
export function orderBy<T>(list?: T[] | null, keys?: keyof T | (keyof T)[], direction = 'asc'): T[] {
  const records = list ?? [];
  if (!keys) return records;
  const sign = direction.toLowerCase() === 'desc' ? -1 : 1;
  return [...records].sort((a, b) => {
    for (const key of [keys].flat() as (keyof T)[]) {
      const [left, right] = [a[key] ?? null, b[key] ?? null];
      if (left !== right) return left === null || (right !== null && left > right) ? sign : -sign;
    }
    return 0;
  });
}

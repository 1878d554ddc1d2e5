import type { Json } from '@vorund/korvo-util';

export type Change = (data: Json) => Json;

interface Oddity {
  what: string;
  change: Change;
  /** The screen may say that it cannot show this, and offer to try again. */
  mayFail?: boolean;
}

const withMembers = (data: Json, value: Json): Json => {
  if (Array.isArray(data)) return data.map((one) => withMembers(one, value));
  return data && typeof data === 'object'
    ? Object.fromEntries(Object.keys(data).map((key) => [key, value]))
    : value;
};

/** Services write null for what nobody has filled in. */
export const ALL_NULL: Oddity = { what: 'has nothing but null', change: (data) => withMembers(data, null) };

/** What may be odd about an answer as a whole. */
export const ODDITIES: Oddity[] = [
  { what: 'is null', change: () => null },
  { what: 'is a text', change: () => 'odd', mayFail: true },
  {
    what: 'has rows that are none',
    change: (data) => (Array.isArray(data) ? [null, 'odd', {}, ...data] : data),
  },
  ALL_NULL,
  { what: 'has records for texts', change: (data) => withMembers(data, {}), mayFail: true },
  { what: 'has numbers for records', change: (data) => withMembers(data, 7), mayFail: true },
];

/** Each single member missing, null and of another type. Of a list's rows the first stands for all. */
export function* everyMember(data: Json, path: (string | number)[] = []): Generator<Oddity> {
  if (!data || typeof data !== 'object') return;
  for (const key of Array.isArray(data) ? [0] : Object.keys(data)) {
    if (data[key] === undefined) continue;
    const here = [...path, key];
    for (const value of [undefined, null, typeof data[key] === 'string' ? {} : 'odd']) {
      const what = `has ${JSON.stringify(value) ?? 'nothing'} at ${here.join('.')}`;
      yield { what, change: (all) => put(all, here, value), mayFail: true };
    }
    yield* everyMember(data[key], here);
  }
}

function put(data: Json, [key, ...rest]: (string | number)[], value: Json): Json {
  const copy = Array.isArray(data) ? [...data] : { ...data };
  copy[key] = rest.length ? put(data[key], rest, value) : value;
  return copy;
}

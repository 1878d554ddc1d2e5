import type { Id } from '@vorund/korvo-util';

/** An id that a service may send as a number or as a text, in the form that compares. */
export const idString = <T>(id: T) => (Number.isInteger(id) ? String(id) : id);

export const isSameId = (one?: Id | null, other?: Id | null) => idString(one) === idString(other);

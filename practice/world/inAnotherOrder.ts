const turns = new WeakMap<object, number>();

/** A list as its owner gives it this time: no client may count on an order that nobody has promised. */
export function inAnotherOrder<T>(owner: object, list: T[]): T[] {
  const turn = (turns.get(owner) ?? 0) + 1;
  turns.set(owner, turn);
  const first = turn % list.length;
  return [...list.slice(first), ...list.slice(0, first)];
}

/** A finger that swipes presses nothing. */
export function useSwipeAlone(..._refs: object[]) {}

/** Clocks that differ by less are left alone: the server may tell whole seconds only. */
const TOLERANCE = 5_000;

/** Milliseconds by which the phone's clock is behind the server's. */
let behind = 0;

export function setServerTime(time: number) {
  const difference = time - Date.now();
  behind = Math.abs(difference) < TOLERANCE ? 0 : difference;
}

/** The server's time. A conversation is in order only when all its messages were dated by one clock. */
export const now = () => new Date(Date.now() + behind);

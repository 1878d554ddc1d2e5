/** Runs one task after the other, in the order given. A task that fails holds up none. */
export function takeTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(task: () => Promise<T>): Promise<T> => {
    const run = last.then(task);
    last = run.catch(() => {});
    return run;
  };
}

/** The same for what belongs to a session: nobody waits for what was sent in a former one. */
export function takeTurnsInSession() {
  let inTurn = takeTurns();
  let newest: unknown;
  return <T>(sessionId: unknown, task: () => Promise<T>) => {
    if (sessionId !== newest) inTurn = takeTurns();
    newest = sessionId;
    return inTurn(task);
  };
}

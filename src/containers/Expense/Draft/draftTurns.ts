import { takeTurns } from '@vorund/korvo-util';

const PAUSE = 500;

/**
 * The service holds one draft open, and takes its changes one after the other. What is typed goes as one change, when the
 * person pauses or wants something else, which waits for it. What has not arrived goes again with the next change.
 * `send` says whether the service has it.
 */
export function draftTurns<Typed extends object>(send: (typed: Typed) => Promise<boolean>) {
  const inTurn = takeTurns();
  let waiting: Typed | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;

  function takeWaiting() {
    clearTimeout(pause);
    const typed = waiting;
    waiting = undefined;
    return typed;
  }

  async function sendWaiting() {
    const typed = takeWaiting();
    if (!typed || (await send(typed))) return true;
    waiting = { ...typed, ...waiting };
    return false;
  }

  return {
    type(typed: Partial<Typed>) {
      waiting = { ...waiting, ...typed } as Typed;
      clearTimeout(pause);
      pause = setTimeout(() => void inTurn(sendWaiting), PAUSE);
    },
    /** Does what needs all changes in the draft; nothing when one of them cannot be sent. */
    change: <T>(task: () => Promise<T>) => inTurn(async () => ((await sendWaiting()) ? task() : undefined)),
    /** Opens or closes the draft. What was not sent until then belongs to none. */
    turnOver: <T>(task: () => Promise<T>) =>
      inTurn(() => {
        takeWaiting();
        return task();
      }),
  };
}

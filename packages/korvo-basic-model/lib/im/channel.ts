import type { Action } from '@vorund/korvo-util';

/** Brings actions from outside any effect to the one effect that puts them into the store, in order. */
export function createChannel() {
  const queue: Action[] = [];
  let wake = () => {};
  return {
    put(action: Action) {
      queue.push(action);
      wake();
    },
    /** All that wait, so that a burst enters the store in one go. */
    async take(): Promise<Action[]> {
      if (queue.length === 0) {
        await new Promise<void>((resolve) => {
          wake = resolve;
        });
      }
      return queue.splice(0);
    },
  };
}

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { draftTurns } from '../draftTurns';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Answers after a while, and tells in which order things began and ended. */
function service() {
  const told: string[] = [];
  const faults: ('refused' | 'lost')[] = [];
  const work = async (name: string, duration = 100) => {
    told.push(`${name}…`);
    const fault = faults.shift();
    await new Promise((resolve) => setTimeout(resolve, fault === 'lost' ? 30_000 : duration));
    told.push(fault ?? name);
    return !fault;
  };
  const turns = draftTurns((typed: { purpose?: string; description?: string }) =>
    work(Object.values(typed).join('+')),
  );
  return { told, faults, work, turns };
}

function typeText(turns: ReturnType<typeof service>['turns'], text: string) {
  for (let length = 1; length <= text.length; length++) turns.type({ purpose: text.slice(0, length) });
}

test('what is typed without a pause is one change, and saving waits for a slow answer and what came meanwhile', async () => {
  const { told, turns, work } = service();
  typeText(turns, '出差');
  turns.type({ description: '南京' });
  await vi.advanceTimersByTimeAsync(500);
  typeText(turns, '出差两天');
  const saved = turns.change(() => work('save'));
  await vi.runAllTimersAsync();
  expect(await saved).toBe(true);
  expect(told).toEqual(['出差+南京…', '出差+南京', '出差两天…', '出差两天', 'save…', 'save']);
});

test.each(['refused', 'lost'] as const)(
  'nothing is saved without a change that was %s, which goes again with the next try',
  async (fault) => {
    const { told, faults, turns, work } = service();
    faults.push(fault);
    typeText(turns, '出差');
    const first = turns.change(() => work('save'));
    await vi.advanceTimersByTimeAsync(50);
    turns.type({ description: '南京' });
    await vi.runAllTimersAsync();
    expect(await first).toBeUndefined();
    expect(told).toEqual(['出差…', fault, '出差+南京…', '出差+南京']);

    const second = turns.change(() => work('save'));
    await vi.runAllTimersAsync();
    expect(await second).toBe(true);
    expect(told.slice(4)).toEqual(['save…', 'save']);
  },
);

test('who leaves in the middle of a change has it finished, then the draft closed, then the next one opened', async () => {
  const { told, turns, work } = service();
  typeText(turns, '出差');
  await vi.advanceTimersByTimeAsync(550);
  typeText(turns, '不要了');
  void turns.turnOver(() => work('close', 2000));
  void turns.turnOver(() => work('open'));
  await vi.runAllTimersAsync();
  expect(told).toEqual(['出差…', '出差', 'close…', 'close', 'open…', 'open']);
});

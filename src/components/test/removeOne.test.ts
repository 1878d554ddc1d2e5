import { afterEach, expect, test, vi } from 'vitest';
import { removeOne } from '../removeOne';

afterEach(() => vi.useRealTimers());

test('the second of two taps removes nothing, and the next one does, though the clock was set back meanwhile', () => {
  vi.useFakeTimers({ now: new Date('2027-01-01T09:00'), toFake: ['Date', 'performance'] });
  vi.advanceTimersByTime(1000);
  const remove = vi.fn();
  removeOne(remove);
  removeOne(remove);
  expect(remove).toHaveBeenCalledTimes(1);
  vi.setSystemTime('2027-01-01T08:00');
  vi.advanceTimersByTime(1000);
  removeOne(remove);
  expect(remove).toHaveBeenCalledTimes(2);
});

import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { findPosition } from '../location/findPosition.ios';

type Tell = (found: object) => void;

const phone = vi.hoisted(() => ({ tell: undefined as Tell | undefined, remove: vi.fn() }));

vi.mock('expo-location', () => ({
  Accuracy: {},
  async watchPositionAsync(_: object, tell: Tell) {
    phone.tell = tell;
    return { remove: phone.remove };
  },
}));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const HOUR = 3_600_000;

test('an iPhone is not taken to be where it was an hour ago, and looks no longer than it must', async () => {
  const found = findPosition();
  phone.tell?.({ timestamp: Date.now() - HOUR });
  const now = { timestamp: Date.now() };
  phone.tell?.(now);
  expect(await found).toBe(now);
  expect(phone.remove).toHaveBeenCalledTimes(1);
});

test('an iPhone that knows only where it was gives up', async () => {
  const found = findPosition().catch(() => 'nowhere');
  phone.tell?.({ timestamp: Date.now() - HOUR });
  vi.advanceTimersByTime(20_000);
  expect(await found).toBe('nowhere');
});

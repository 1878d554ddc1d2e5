import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { addressAt } from '../address';
import { findPosition as findAndroid } from '../location/findPosition';
import { findPosition } from '../location/findPosition.ios';

type Tell = (found: object) => void;

const phone = vi.hoisted(() => ({
  tell: undefined as Tell | undefined,
  remove: vi.fn(),
  address: {} as object | Promise<object>,
  lookUp: vi.fn(async () => [await phone.address]),
  passedOver: 0,
}));

vi.mock('react-native', () => ({ NativeModules: {}, Platform: { OS: 'android' } }));

vi.mock('expo-location', () => ({
  Accuracy: {},
  async watchPositionAsync(_: object, tell: Tell) {
    phone.tell = tell;
    return { remove: phone.remove };
  },
  reverseGeocodeAsync: phone.lookUp,
}));

/** Indoors, where the network's only position since the last one is far less exact. */
vi.mock('@react-native-community/geolocation', () => ({
  default: {
    setRNConfiguration() {},
    getCurrentPosition(tell: Tell, fail: Tell, options: Record<string, unknown>) {
      const { enableHighAccuracy, maximumAge, timeout } = options as Record<string, number>;
      if (!enableHighAccuracy && Date.now() - phone.passedOver < maximumAge)
        tell({ timestamp: phone.passedOver });
      else {
        if (!enableHighAccuracy) phone.passedOver = Date.now() + 1_000;
        setTimeout(() => fail({ code: 3 }), timeout);
      }
    },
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

test('an Android phone that stands still indoors is found, however roughly', async () => {
  const found = findAndroid();
  await vi.advanceTimersByTimeAsync(20_000);
  expect(await found).toEqual({ timestamp: phone.passedOver });
});

test.each([
  [{ region: '江苏省', city: '苏州市', street: '星湖街', name: '星湖街328号' }, '江苏省苏州市星湖街328号'],
  [
    { region: '江苏省', city: '苏州市', street: '星湖街', name: '创意产业园' },
    '江苏省苏州市星湖街创意产业园',
  ],
  [
    { region: '上海市', city: '上海市', district: '静安区', street: '南京西路', name: '南京西路' },
    '上海市静安区南京西路',
  ],
])('an address says nothing twice: %j', async (address, text) => {
  phone.address = address;
  expect(await addressAt(31.3, 120.7)).toBe(text);
});

test('a phone that looks for an address in vain is left alone for ten minutes', async () => {
  phone.address = new Promise(() => {});
  const asked = phone.lookUp.mock.calls.length;
  const text = addressAt(31.3, 120.7);
  vi.advanceTimersByTime(5_000);
  expect(await text).toBe('纬度 31.30000，经度 120.70000');
  phone.address = { city: '苏州市' };
  expect(await addressAt(31.3, 120.7)).toBe('纬度 31.30000，经度 120.70000');
  expect(phone.lookUp).toHaveBeenCalledTimes(asked + 1);
  vi.advanceTimersByTime(600_000);
  expect(await addressAt(31.3, 120.7)).toBe('苏州市');
});

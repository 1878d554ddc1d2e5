import { expect, test, vi } from 'vitest';
import { credentials } from '../credentials';

const keystore = vi.hoisted(() => ({ items: new Map<string, string>(), failures: 0 }));

vi.mock('@react-native-async-storage/async-storage', () => ({
  default: { getItem: async () => 'yes', setItem: async () => {} },
}));

vi.mock('expo-secure-store', () => {
  const work = async <T>(result: () => T) => {
    if (keystore.failures-- > 0) throw new Error('Failed to communicate with keystore service');
    return result();
  };
  return {
    getItemAsync: (key: string) => work(() => keystore.items.get(key)),
    setItemAsync: (key: string, value: string) => work(() => keystore.items.set(key, value)),
  };
});

test('a keystore that fails once signs nobody out', async () => {
  keystore.failures = 1;
  await credentials.setItem('sessionId', 'own');
  keystore.failures = 1;
  expect(await credentials.getItem('sessionId')).toBe('own');
});

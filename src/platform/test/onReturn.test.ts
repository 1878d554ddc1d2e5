import type { NetworkState } from 'expo-network';
import { expect, test, vi } from 'vitest';
import { onReturn } from '../onReturn';

let tell: (state: Partial<NetworkState>) => void;
vi.mock('expo-network', () => ({
  addNetworkStateListener(listener: typeof tell) {
    tell = listener;
  },
}));
vi.mock('react-native', () => ({ AppState: { addEventListener() {} } }));

test('the network comes back when it is another, not when its signal changes', () => {
  const returned = vi.fn();
  onReturn(returned);
  const calls = ['WIFI', 'WIFI', 'CELLULAR', 'CELLULAR', 'NONE', 'CELLULAR'].map((type) => {
    tell({ type: type as NetworkState['type'], isConnected: type !== 'NONE' });
    return returned.mock.calls.length;
  });
  expect(calls).toEqual([1, 1, 2, 2, 2, 3]);
});

import { addNetworkStateListener } from 'expo-network';
import { AppState } from 'react-native';

/** Calls back whenever the network or the person comes back to the application. */
export function onReturn(listener: () => void) {
  AppState.addEventListener('change', (state) => state === 'active' && listener());
  addNetworkStateListener(({ isConnected }) => isConnected && listener());
}

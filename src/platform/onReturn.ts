import { addNetworkStateListener } from 'expo-network';
import { AppState } from 'react-native';

/** Calls back whenever the network or the person comes back to the application. */
export function onReturn(listener: () => void) {
  AppState.addEventListener('change', (state) => state === 'active' && listener());
  let latest: string | undefined;
  addNetworkStateListener(({ isConnected, type }) => {
    const network = isConnected ? type : undefined;
    // An Android phone tells each change of the signal too.
    const isNew = network && network !== latest;
    latest = network;
    if (isNew) listener();
  });
}

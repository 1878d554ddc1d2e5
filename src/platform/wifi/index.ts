import NetInfo from '@react-native-community/netinfo';

// iOS tells it only when asked to.
NetInfo.configure({ shouldFetchWiFiSSID: true });

/** The access point that the phone is connected to; null while that is unknown. */
export async function currentBssid(): Promise<string | null> {
  const state = await NetInfo.fetch('wifi');
  return (state.type === 'wifi' && state.details.bssid) || null;
}

import NetInfo from '@react-native-community/netinfo';

// iOS tells it only when asked to.
NetInfo.configure({ shouldFetchWiFiSSID: true });

/** Android names it so while the person's location is switched off. */
const HIDDEN = '02:00:00:00:00:00';

/** The access point that the phone is connected to; null while that is unknown. */
export async function currentBssid(): Promise<string | null> {
  const state = await NetInfo.fetch('wifi');
  const bssid = state.type === 'wifi' && state.details.bssid;
  return bssid && bssid !== HIDDEN ? bssid : null;
}

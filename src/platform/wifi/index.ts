import NetInfo from '@react-native-community/netinfo';

// iOS tells it only when asked to. And the library would never again stop looking for a site abroad, to see whether the
// net can be reached.
NetInfo.configure({ shouldFetchWiFiSSID: true, reachabilityShouldRun: () => false });

/** Android names it so while the person's location is switched off. */
const HIDDEN = '02:00:00:00:00:00';

/** The access point that the phone is connected to; null while that is unknown. */
export async function currentBssid(): Promise<string | null> {
  const state = await NetInfo.fetch('wifi');
  const bssid = state.type === 'wifi' && state.details.bssid;
  return bssid && bssid !== HIDDEN ? bssid : null;
}

import { reverseGeocodeAsync } from 'expo-location';
import { NativeModules } from 'react-native';
import { toSatellites } from '../location/coordinates';
import { coordinateText } from './coordinateText';

/** The address of a point, as people write it. */
export async function addressAt(latitude: number, longitude: number): Promise<string> {
  const { NativeAmapModule } = NativeModules;
  if (NativeAmapModule)
    return new Promise((resolve) => NativeAmapModule.getFormatAddress(latitude, longitude, resolve));
  const [place] = await reverseGeocodeAsync(toSatellites({ latitude, longitude })).catch(() => []);
  if (!place) return coordinateText(latitude, longitude);
  const { formattedAddress, region, city, district, street, name } = place;
  // A municipality is its own province, and a place without a name has that of its street.
  return formattedAddress || [...new Set([region, city, district, street, name])].filter(Boolean).join('');
}

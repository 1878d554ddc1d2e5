import { reverseGeocodeAsync } from 'expo-location';
import { NativeModules } from 'react-native';
import { toSatellites } from '../location/coordinates';
import { coordinateText } from './coordinateText';

/** Where the maker's own service can't be reached some phones look for a minute, and a punch waits for it. */
const PATIENCE_MS = 5_000;

/** The address of a point, as people write it. */
export async function addressAt(latitude: number, longitude: number): Promise<string> {
  const { NativeAmapModule } = NativeModules;
  if (NativeAmapModule)
    return new Promise((resolve) => NativeAmapModule.getFormatAddress(latitude, longitude, resolve));
  const [place] = await Promise.race([
    reverseGeocodeAsync(toSatellites({ latitude, longitude })).catch(() => []),
    new Promise<[]>((resolve) => setTimeout(resolve, PATIENCE_MS, [])),
  ]);
  if (!place) return coordinateText(latitude, longitude);
  const { formattedAddress, region, city, district, street, name } = place;
  // An iPhone names a house by its street and number.
  const road = street && name?.startsWith(street) ? null : street;
  // A municipality is its own province.
  return formattedAddress || [...new Set([region, city, district, road, name])].filter(Boolean).join('');
}

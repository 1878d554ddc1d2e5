import { reverseGeocodeAsync } from 'expo-location';
import { NativeModules, Platform } from 'react-native';
import { type Point, toSatellites } from '../location/coordinates';
import { coordinateText } from './coordinateText';

/** Where the maker's own service can't be reached some phones look for a minute, and a punch waits for it. */
const PATIENCE_MS = 5_000;

/**
 * All that while an Android phone does nothing else that Expo's modules are asked for: no camera opens. So it is left alone
 * for a while.
 */
const REST_MS = 600_000;
let endOfRest = 0;

async function lookUp(point: Point) {
  if (performance.now() < endOfRest) return;
  const silence = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE_MS));
  const look = reverseGeocodeAsync(point).catch(() => []);
  const found = await Promise.race([look, silence]);
  if (!found && Platform.OS === 'android') {
    endOfRest = performance.now() + REST_MS;
    void look.then(([late]) => {
      // It was only slow.
      if (late) endOfRest = 0;
    });
  }
  return found?.[0];
}

/** The address of a point, as people write it. */
export async function addressAt(latitude: number, longitude: number): Promise<string> {
  const { NativeAmapModule } = NativeModules;
  if (NativeAmapModule)
    return new Promise((resolve) => NativeAmapModule.getFormatAddress(latitude, longitude, resolve));
  const place = await lookUp(toSatellites({ latitude, longitude }));
  if (!place) return coordinateText(latitude, longitude);
  const { formattedAddress, region, city, district, street, name } = place;
  // An iPhone names a house by its street and number.
  const road = street && name?.startsWith(street) ? null : street;
  // A municipality is its own province.
  return formattedAddress || [...new Set([region, city, district, road, name])].filter(Boolean).join('');
}

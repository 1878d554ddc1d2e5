import { NativeModules, Platform } from 'react-native';
import { addressAt } from '../address';
import { fromSatellites } from './coordinates';
import { findPosition } from './findPosition';
import { type Fix, LOCATED, NOT_ALLOWED, NOT_FOUND, SWITCHED_OFF } from './types';

/** What the codes of errors mean. A browser gives the second one for other reasons too. */
const REASONS: Record<string, string> = {
  1: NOT_ALLOWED,
  ...(Platform.OS === 'android' && { 2: SWITCHED_OFF }),
};

/** Finds out where the device is now. */
export async function locate(): Promise<Fix> {
  const { NativeAmapModule } = NativeModules;
  if (NativeAmapModule) return new Promise((resolve) => NativeAmapModule.startLocation(toFix(resolve)));
  try {
    const { coords } = await findPosition();
    const { latitude, longitude } = fromSatellites(coords);
    const formattedAddress = await addressAt(latitude, longitude);
    return { errorCode: LOCATED, lat: latitude, lon: longitude, formattedAddress };
  } catch (error) {
    return { errorCode: REASONS[(error as { code?: string })?.code ?? ''] ?? NOT_FOUND };
  }
}

type Told = [
  errorCode: string,
  errorInfo: string,
  lon: number,
  lat: number,
  building: string,
  street: string,
  locality: string,
  region: string,
  area: string,
  country: string,
  formattedAddress: string,
];

const toFix =
  (resolve: (fix: Fix) => void) =>
  (...[errorCode, , lon, lat, building, street, locality, region, area, country, formattedAddress]: Told) =>
    resolve({ errorCode, lon, lat, building, street, locality, region, area, country, formattedAddress });

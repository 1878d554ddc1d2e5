import { Accuracy, getCurrentPositionAsync, getForegroundPermissionsAsync } from 'expo-location';
import { NativeModules } from 'react-native';
import { addressAt } from '../address';
import { type Fix, LOCATED, NOT_ALLOWED, NOT_FOUND } from './types';

/** Finds out where the device is now. */
export async function locate(): Promise<Fix> {
  const { NativeAmapModule } = NativeModules;
  if (NativeAmapModule) return new Promise((resolve) => NativeAmapModule.startLocation(toFix(resolve)));
  try {
    const { latitude, longitude } = (await getCurrentPositionAsync({ accuracy: Accuracy.High })).coords;
    const formattedAddress = await addressAt(latitude, longitude);
    return { errorCode: LOCATED, lat: latitude, lon: longitude, formattedAddress };
  } catch {
    const { granted } = await getForegroundPermissionsAsync();
    return { errorCode: granted ? NOT_FOUND : NOT_ALLOWED };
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

import Geolocation, {
  type GeolocationError,
  type GeolocationOptions,
  type GeolocationResponse,
} from '@react-native-community/geolocation';
import { NativeModules, Platform } from 'react-native';
import { addressAt } from '../address';
import { fromSatellites } from './coordinates';
import { type Fix, LOCATED, NOT_ALLOWED, NOT_FOUND } from './types';

// Most phones sold in China lack Google's services, so the phone itself is asked.
if (Platform.OS !== 'web')
  Geolocation.setRNConfiguration({
    locationProvider: 'android',
    authorizationLevel: 'whenInUse',
    skipPermissionRequests: true,
    enableBackgroundLocationUpdates: false,
  });

/** Someone who walks about must not be taken to be where they were. */
const NOW = { maximumAge: 0 };
const BY_SATELLITE = { ...NOW, enableHighAccuracy: true, timeout: 5_000 };
/** Satellites are seldom seen from an office. */
const BY_NETWORK = { ...NOW, enableHighAccuracy: false, timeout: 15_000 };

const REFUSED = 1;

const ask = (options: GeolocationOptions) =>
  new Promise<GeolocationResponse>((resolve, reject) =>
    Geolocation.getCurrentPosition(resolve, reject, options),
  );

/** Finds out where the device is now. */
export async function locate(): Promise<Fix> {
  const { NativeAmapModule } = NativeModules;
  if (NativeAmapModule) return new Promise((resolve) => NativeAmapModule.startLocation(toFix(resolve)));
  try {
    const { coords } = await ask(BY_SATELLITE).catch((error: GeolocationError) => {
      if (error.code === REFUSED) throw error;
      return ask(BY_NETWORK);
    });
    const { latitude, longitude } = fromSatellites(coords);
    const formattedAddress = await addressAt(latitude, longitude);
    return { errorCode: LOCATED, lat: latitude, lon: longitude, formattedAddress };
  } catch (error) {
    return { errorCode: (error as GeolocationError).code === REFUSED ? NOT_ALLOWED : NOT_FOUND };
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

import { addressAt } from '../address';
import { type Fix, LOCATED, NOT_ALLOWED, NOT_FOUND } from './types';

/** Someone who walks about must not be taken to be where they were. */
const OPTIONS = { enableHighAccuracy: true, maximumAge: 0, timeout: 20_000 };

/** Finds out where the device is now. */
export const locate = () =>
  new Promise<Fix>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      async ({ coords: { latitude, longitude } }) =>
        resolve({
          errorCode: LOCATED,
          lat: latitude,
          lon: longitude,
          formattedAddress: await addressAt(latitude, longitude),
        }),
      ({ code, PERMISSION_DENIED }) =>
        resolve({ errorCode: code === PERMISSION_DENIED ? NOT_ALLOWED : NOT_FOUND }),
      OPTIONS,
    ),
  );

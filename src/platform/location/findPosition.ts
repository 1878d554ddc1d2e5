import Geolocation, {
  type GeolocationError,
  type GeolocationOptions,
  type GeolocationResponse,
} from '@react-native-community/geolocation';
import { Platform } from 'react-native';

// Most phones sold in China lack Google's services, so the phone itself is asked.
if (Platform.OS !== 'web')
  Geolocation.setRNConfiguration({ locationProvider: 'android', skipPermissionRequests: true });

/** Someone who walks about must not be taken to be where they were. */
const NOW = { maximumAge: 0 };
const BY_SATELLITE = { ...NOW, enableHighAccuracy: true, timeout: 5_000 };
/** Satellites are seldom seen from an office. */
const BY_NETWORK = { ...NOW, enableHighAccuracy: false, timeout: 15_000 };
/**
 * While it waits, the library passes over a position that is far less exact than the last one. Who stands still gets no
 * other.
 */
const PASSED_OVER = { ...BY_NETWORK, maximumAge: BY_NETWORK.timeout, timeout: 0 };

const REFUSED = 1;

const ask = (options: GeolocationOptions) =>
  new Promise<GeolocationResponse>((resolve, reject) =>
    Geolocation.getCurrentPosition(resolve, reject, options),
  );

/** Where satellites, or the networks around it, say that the device is. */
export const findPosition = () =>
  ask(BY_SATELLITE).catch((error: GeolocationError) => {
    if (error.code === REFUSED) throw error;
    return ask(BY_NETWORK).catch(() => ask(PASSED_OVER));
  });

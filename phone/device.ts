import { pathToFileURL } from 'node:url';
import { jest } from '@jest/globals';

/** What a journey decides about its phone. */
const phone = {
  /** Null where it can't be found out. */
  place: { latitude: 31.2989, longitude: 120.7362 } as object | null,
  isLocationOn: true,
  bssid: null as string | null,
  /** Google's services are missing; indoors, so are the satellites. */
  seesSatellites: true,
  /** What the camera takes, when it may. */
  photo: { uri: pathToFileURL('docs/screens.png').href, width: 1960, height: 748 },
  allowsCamera: true,
  /** Android ended the client while the camera was open. */
  wasEnded: false,
  /** What the keychain holds. */
  keychain: {} as Record<string, string>,
  /** How often all of the client began anew. */
  restarts: 0,
};
export type Phone = typeof phone;
Object.assign(globalThis, { phone });
Object.assign((globalThis as never as { expo: object }).expo, {
  reloadAppAsync: async () => void phone.restarts++,
});

// Only what a real phone has is played, as its library describes it.
jest.mock('expo-secure-store', () => {
  const { keychain } = (globalThis as never as { phone: Phone }).phone;
  return {
    getItemAsync: async (key: string) => keychain[key] ?? null,
    setItemAsync: async (key: string, value: string) => void Object.assign(keychain, { [key]: value }),
    deleteItemAsync: async (key: string) => delete keychain[key],
  };
});
jest.mock('expo-location', () => ({
  requestForegroundPermissionsAsync: async () => ({ granted: true, android: { accuracy: 'fine' } }),
  reverseGeocodeAsync: async () => [
    { city: '苏州市', street: '星湖街', name: '328号', formattedAddress: null },
  ],
}));
jest.mock('@react-native-community/geolocation', () => {
  const { phone } = globalThis as never as { phone: Phone };
  let provider: string | undefined;
  return {
    __esModule: true,
    default: {
      setRNConfiguration({ locationProvider }: { locationProvider?: string }) {
        provider = locationProvider;
      },
      getCurrentPosition(
        tell: (position: object) => void,
        fail: (error: object) => void,
        { enableHighAccuracy }: { enableHighAccuracy: boolean },
      ) {
        const isKnown = provider === 'android' && (phone.seesSatellites || !enableHighAccuracy);
        if (!phone.isLocationOn) fail({ code: 2 });
        else if (isKnown && phone.place) tell({ coords: phone.place });
        else fail({ code: 3 });
      },
    },
  };
});
jest.mock('expo-camera', () => {
  const { phone } = globalThis as never as { phone: Phone };
  return { Camera: { requestCameraPermissionsAsync: async () => ({ granted: phone.allowsCamera }) } };
});
jest.mock('expo-image-picker', () => {
  const { phone } = globalThis as never as { phone: Phone };
  const launchCameraAsync = async () => ({ canceled: false, assets: [phone.photo] });
  return {
    launchCameraAsync,
    getPendingResultAsync: async () => (phone.wasEnded ? launchCameraAsync() : null),
  };
});
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate(uri: string) {
      const render = (size: object) => ({
        renderAsync: async () => ({ saveAsync: async () => ({ uri, ...size }), release() {} }),
        release() {},
      });
      return { resize: render };
    },
  },
}));
jest.mock('@react-native-community/netinfo', () => {
  const { phone } = globalThis as never as { phone: Phone };
  const fetch = async () =>
    phone.bssid ? { type: 'wifi', details: { bssid: phone.bssid } } : { type: 'cellular', details: {} };
  return { __esModule: true, default: { configure() {}, fetch } };
});
jest.mock('expo-sqlite', () => {
  const { Database } = require('node-sqlite3-wasm');
  return {
    async openDatabaseAsync() {
      const database = new Database();
      return {
        withTransactionAsync: (task: () => Promise<void>) => task(),
        runAsync: async (sql: string, params: unknown[]) => database.run(sql, params),
        getAllAsync: async (sql: string, params: unknown[]) => database.all(sql, params),
      };
    },
  };
});
jest.mock('expo-notifications', () => ({}));
jest.mock('expo-intent-launcher', () => ({}));
jest.mock('expo-application', () => ({ getAndroidId: () => 'a1b2c3' }));
jest.mock('expo-network', () => ({ addNetworkStateListener() {} }));
jest.mock('expo-splash-screen', () => ({
  setOptions() {},
  preventAutoHideAsync: async () => true,
  hide() {},
}));

// These bring their own.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => require('react-native-reanimated/mock'));
require('react-native-gesture-handler/jestSetup');

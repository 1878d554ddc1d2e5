import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

/** Whether others who use the device can read the application's files. */
export const hasOpenFiles = false;

/** An iPhone's keychain outlives the application. What a former installation left there may be somebody else's. */
const markOf = (key: string) => `own ${key}`;

/** The keystore of some phones, many of them Huawei's, fails now and then, and works when it is asked again. */
const insist = <T>(ask: () => Promise<T>) => ask().catch(ask);

/** The phone's keychain or keystore. */
export const credentials = {
  getItem: async (key: string) =>
    (await AsyncStorage.getItem(markOf(key))) ? insist(() => SecureStore.getItemAsync(key)) : null,
  async setItem(key: string, value: string) {
    await insist(() => SecureStore.setItemAsync(key, value));
    await AsyncStorage.setItem(markOf(key), 'yes');
  },
  async removeItem(key: string) {
    await AsyncStorage.removeItem(markOf(key));
    await SecureStore.deleteItemAsync(key);
  },
};

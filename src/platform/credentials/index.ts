import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

/** Whether others who use the device can read the application's files. */
export const hasOpenFiles = false;

/** An iPhone's keychain outlives the application. What a former installation left there may be somebody else's. */
const markOf = (key: string) => `own ${key}`;

/** The phone's keychain or keystore. */
export const credentials = {
  getItem: async (key: string) =>
    (await AsyncStorage.getItem(markOf(key))) ? SecureStore.getItemAsync(key) : null,
  async setItem(key: string, value: string) {
    await SecureStore.setItemAsync(key, value);
    await AsyncStorage.setItem(markOf(key), 'yes');
  },
  async removeItem(key: string) {
    await AsyncStorage.removeItem(markOf(key));
    await SecureStore.deleteItemAsync(key);
  },
};

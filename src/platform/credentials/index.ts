import * as SecureStore from 'expo-secure-store';

/** The phone's keychain or keystore. */
export const credentials = {
  getItem: (key: string) => SecureStore.getItemAsync(key),
  setItem: (key: string, value: string) => SecureStore.setItemAsync(key, value),
  removeItem: (key: string) => SecureStore.deleteItemAsync(key),
};

import AsyncStorage from '@react-native-async-storage/async-storage';
import { credentials } from './credentials';

/** The session id is a credential and has a safer place than the other keys. */
const placeOf = (key: string) => (key === 'sessionId' ? credentials : AsyncStorage);

const unnoticed = (work: Promise<unknown>) => void work.catch((error) => console.log('[storage]', error));

export const storage = {
  getItemAsync: (key: string) => placeOf(key).getItem(key),
  setItemAsync: (key: string, value: string) => unnoticed(placeOf(key).setItem(key, value)),
  removeItemAsync: (key: string) => unnoticed(placeOf(key).removeItem(key)),
};

/** Removes every plain key that contains the text. */
export async function removeKeysContaining(text: string) {
  const keys = (await AsyncStorage.getAllKeys()).filter((key) => key.includes(text));
  if (keys.length > 0) await AsyncStorage.multiRemove(keys);
}

/** Key-value storage that outlives the process. Writes and removals are started, never awaited. */
interface Storage {
  getItemAsync(key: string): Promise<string | null>;
  setItemAsync(key: string, value: string): void;
  removeItemAsync(key: string): void;
}

let storage: Storage;

export function installStorage(facade: Storage) {
  storage = facade;
}

export const getStorage = () => storage;

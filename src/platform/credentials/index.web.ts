/** A browser shows its files to whoever sits before it. */
export const hasOpenFiles = true;

/** A browser has no protected storage: what is kept here ends with the tab. */
export const credentials = {
  getItem: async (key: string) => sessionStorage.getItem(key),
  setItem: async (key: string, value: string) => sessionStorage.setItem(key, value),
  removeItem: async (key: string) => sessionStorage.removeItem(key),
};

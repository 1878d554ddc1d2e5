/** A browser has no such key, and its own goes from screen to screen. */
export const useBackKey = (_onBack?: () => void) => {};

/** A browser has no launch image beside the first screen's own. */
export const holdSplash = () => {};
export const hideSplash = () => {};

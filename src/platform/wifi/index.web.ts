/** A browser never tells which access point it is connected to. */
export const currentBssid = async (): Promise<string | null> => null;

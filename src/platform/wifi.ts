/**
 * The access point that the device is connected to. Null while that is unknown: a browser never tells, and a phone only
 * to a module that the client doesn't have yet.
 */
export const currentBssid = async (): Promise<string | null> => null;

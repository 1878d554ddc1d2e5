/** Where the device is. What is not known about the place is missing. */
export interface Place {
  lon?: number;
  lat?: number;
  building?: string;
  street?: string;
  locality?: string;
  region?: string;
  area?: string;
  country?: string;
  formattedAddress?: string;
}

export const LOCATED = '0';
export const FALSE_STATION = '11';
export const NOT_ALLOWED = '12';
export const SWITCHED_OFF = 'off';
/** Any other code says as much. */
export const NOT_FOUND = '-1';

export interface Fix extends Place {
  errorCode: string;
}

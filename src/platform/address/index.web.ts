import { coordinateText } from './coordinateText';

/** A browser knows no addresses. */
export const addressAt = async (latitude: number, longitude: number) => coordinateText(latitude, longitude);

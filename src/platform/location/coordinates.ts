import gcoord from 'gcoord';

const { WGS84, GCJ02 } = gcoord;
type System = Parameters<typeof gcoord.transform>[1];

export interface Point {
  latitude: number;
  longitude: number;
}

const between =
  (from: System, to: System) =>
  ({ latitude, longitude }: Point): Point => {
    const [lon, lat] = gcoord.transform([longitude, latitude], from, to);
    return { latitude: lat, longitude: lon };
  };

/**
 * Places are recorded in China's own coordinates, and so is every point in the client. What satellites tell, and what
 * the rest of the world draws its maps by, lies some 500 metres off.
 */
export const fromSatellites = between(WGS84, GCJ02);
export const toSatellites = between(GCJ02, WGS84);

import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Later, later } from '../components/Later';
import { useLatest } from '../components/useLatest';
import { HAS_CHINESE_TILES, MAP_TILES } from '../config/settings';
import { mayUse } from '../helpers/mayUse';
import { addressAt } from '../platform/address';
import { fromSatellites, type Point, toSatellites } from '../platform/location/coordinates';
import { useOwnPosition } from './useOwnPosition';

interface Props {
  /** The middle of the map. */
  lat?: number;
  lon?: number;
  /** Shows where the device is. */
  locationEnabled?: boolean;
  /** Draws the circles. */
  showLocation?: boolean;
  circlesDataSource?: Point[];
  /** In metres. */
  circleRadius?: number;
  /** Marks the point that was pressed last. */
  showMark?: boolean;
  onClick?(latitude: number, longitude: number, address: string): void;
}

const map = later(() => import('../components/map/StreetMap'));

const asIs = (point: Point) => point;
const [toMap, fromMap] = HAS_CHINESE_TILES ? [asIs, asIs] : [toSatellites, fromSatellites];

/** A map, whose drawing is loaded when one is first shown. */
export function MapLocationView({
  lat = 39.909166787676114,
  lon = 116.39744082643286,
  locationEnabled = false,
  showLocation = false,
  circlesDataSource = [],
  circleRadius = 300,
  showMark = false,
  onClick,
}: Props) {
  const [mark, setMark] = useState<Point & { text: string }>();
  const own = useOwnPosition(locationEnabled);
  const latest = useLatest();
  const { bottom } = useSafeAreaInsets();

  async function press(lat: number, lon: number) {
    if (!(await mayUse('position'))) return;
    const { latitude, longitude } = fromMap({ latitude: lat, longitude: lon });
    await latest(addressAt(latitude, longitude), (text) => {
      onClick?.(latitude, longitude, text);
      setMark({ latitude, longitude, text });
    });
  }

  return (
    <View style={{ flex: 1, marginBottom: bottom }}>
      <Later
        piece={map}
        props={{
          center: toMap({ latitude: lat, longitude: lon }),
          own: own && toMap(own),
          circles: showLocation ? circlesDataSource.map(toMap) : [],
          radius: circleRadius,
          mark: showMark && mark?.text ? { ...mark, ...toMap(mark) } : undefined,
          tiles: MAP_TILES,
          onPress: press,
        }}
      />
    </View>
  );
}

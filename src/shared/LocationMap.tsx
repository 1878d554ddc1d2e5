import { useState } from 'react';
import { View } from 'react-native';
import StreetMap, { type Point } from '../components/map/StreetMap';
import { useLatest } from '../components/useLatest';
import { MAP_TILES } from '../config/settings';
import { mayUse } from '../helpers/mayUse';
import { addressAt } from '../platform/address';
import { useOwnPosition } from './useOwnPosition';

export interface MapLocationProps {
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

export default function LocationMap({
  lat = 39.909166787676114,
  lon = 116.39744082643286,
  locationEnabled = false,
  showLocation = false,
  circlesDataSource = [],
  circleRadius = 300,
  showMark = false,
  onClick,
}: MapLocationProps) {
  const [mark, setMark] = useState<Point & { text: string }>();
  const own = useOwnPosition(locationEnabled);
  const latest = useLatest();

  async function press(latitude: number, longitude: number) {
    if (!(await mayUse('position'))) return;
    await latest(addressAt(latitude, longitude), (text) => {
      onClick?.(latitude, longitude, text);
      setMark({ latitude, longitude, text });
    });
  }

  return (
    <View style={{ flex: 1 }}>
      <StreetMap
        center={{ latitude: lat, longitude: lon }}
        own={own}
        circles={showLocation ? circlesDataSource : []}
        radius={circleRadius}
        mark={showMark && mark?.text ? mark : undefined}
        tiles={MAP_TILES}
        onPress={press}
      />
    </View>
  );
}

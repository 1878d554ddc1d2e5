import { showHint } from '../../../components/toast';
import type { ScreenProps } from '../../../navigation/routes';
import { MapLocationView } from '../../../shared/MapLocationView';

/** Where the employee is, and the circles in which they may punch. */
export default function SelfTimePunchMap({ route }: ScreenProps<'SelfTimePunchMap'>) {
  const { circlesDataSource, circleRadius = 0, curLat, curLon } = route.params ?? {};
  return (
    <MapLocationView
      locationEnabled
      showLocation
      circlesDataSource={circlesDataSource}
      circleRadius={circleRadius}
      lat={curLat || undefined}
      lon={curLon || undefined}
      onClick={(_latitude, _longitude, address) => showHint(`当前标记${address}`)}
    />
  );
}

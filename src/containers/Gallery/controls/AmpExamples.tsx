import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '../../../components/form/CheckBox';
import { color, space } from '../../../components/theme';
import { showHint } from '../../../components/toast';
import { MapLocationView } from '../../../shared/MapLocationView';

const POINTS = [
  { latitude: 31.2989, longitude: 120.7362 },
  { latitude: 31.3016, longitude: 120.7378 },
];

export default function AmpExamples() {
  const [showLocation, setShowLocation] = useState(false);
  const [showMark, setShowMark] = useState(false);
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.bar}>
        <CheckBox label="定位并显示约束区域" checked={showLocation} onChange={setShowLocation} />
        <CheckBox label="标记" checked={showMark} onChange={setShowMark} />
      </View>
      <MapLocationView
        locationEnabled={showLocation}
        showLocation={showLocation}
        showMark={showMark}
        circlesDataSource={POINTS}
        circleRadius={300}
        lat={POINTS[0].latitude}
        lon={POINTS[0].longitude}
        onClick={(_latitude, _longitude, address) => showHint(`当前标记${address}`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: space(5),
    paddingHorizontal: space(4),
    backgroundColor: color.surface,
  },
});

import type { PunchPlace } from '@vorund/korvo-time-model/lib/records/workGroup';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Button } from '../../../components/Button';
import type { Bound } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { RemovableHeading } from '../../../components/form/RemovableHeading';
import { TapCover } from '../../../components/TapCover';
import { color, space, type } from '../../../components/theme';
import { isSameId } from '../../../helpers/idString';
import { listOf } from '../../../helpers/records';
import { pick } from '../../../navigation/pick';

/** Where a work group punches, and the networks that prove it. */
export function PlacesRow({ title, value, onChange }: Bound<PunchPlace[]>) {
  async function add() {
    const place = await pick('TimeSetupLocAdd', {
      title: '选择地点',
      excludeIds: value.map(({ id }) => id),
    });
    onChange([...value, place]);
  }

  return (
    <View style={styles.block}>
      <HeadingRow title={title} />
      {value.map(({ id, name, wifis }) => (
        <View key={id}>
          <RemovableHeading
            title={name}
            onRemove={() => onChange(value.filter((one) => !isSameId(one.id, id)))}
          />
          {listOf(wifis).map(({ wifiName, bbsid }) => (
            <AppText key={bbsid} style={styles.wifi}>
              WIFI: {wifiName} {bbsid}
            </AppText>
          ))}
        </View>
      ))}
      <Button title="添加地点" kind="plain" onPress={add} style={styles.add} />
      <TapCover top={value.length} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { backgroundColor: color.surface },
  wifi: { paddingHorizontal: space(4), paddingTop: space(2), fontSize: type.small, color: color.label },
  add: { margin: space(4) },
});

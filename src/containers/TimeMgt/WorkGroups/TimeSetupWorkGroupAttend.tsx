import type { GraceTimes } from '@vorund/korvo-time-model/lib/records/workGroup';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { CheckBox } from '../../../components/form/CheckBox';
import { SaveButton } from '../../../components/form/SaveButton';
import { chooseOption } from '../../../components/form/wheels';
import { Divider } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { color, rowHeight, space } from '../../../components/theme';
import type { ScreenProps } from '../../../navigation/routes';
import { GRACES } from './grace';

const MINUTES = Array.from({ length: 30 }, (_, place) => ({ label: String(place + 1), value: place + 1 }));

/** How late, and how early, does not count. */
export default function TimeSetupWorkGroupAttend({
  navigation,
  route,
}: ScreenProps<'TimeSetupWorkGroupAttend'>) {
  const { value = {}, onDone } = route.params;
  const [rows, setRows] = useState(
    GRACES.map(({ track, minutes }) => ({ isOn: value[track] === 1, minutes: value[minutes] || 1 })),
  );
  const change = (place: number, patch: Partial<(typeof rows)[number]>) =>
    setRows((now) => now.map((row, at) => (at === place ? { ...row, ...patch } : row)));

  async function choose(place: number) {
    const [minutes] = await chooseOption({ title: '分钟', options: MINUTES, value: rows[place].minutes });
    change(place, { minutes: Number(minutes) });
  }

  function save() {
    const times: GraceTimes = { ...value };
    for (const [place, { track, minutes }] of GRACES.entries()) {
      times[track] = rows[place].isOn ? 1 : 0;
      if (rows[place].isOn) times[minutes] = rows[place].minutes;
    }
    navigation.goBack();
    onDone?.(times);
  }

  return (
    <ScrollView>
      <Divider />
      {GRACES.map(({ track, before, after }, place) => (
        <View key={track} style={styles.row}>
          <CheckBox label={before} checked={rows[place].isOn} onChange={(isOn) => change(place, { isOn })} />
          <TextButton title={String(rows[place].minutes)} onPress={() => choose(place)} />
          <AppText style={styles.after}>{after}</AppText>
        </View>
      ))}
      <SaveButton title="保存" onPress={save} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rowHeight,
    paddingHorizontal: space(4),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  after: { flexShrink: 1, color: color.label },
});

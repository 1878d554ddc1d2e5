import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconCheckFill } from '../../../components/icons';
import { space, type } from '../../../components/theme';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';

export default function SelfTimePunchSuccess({ route }: ScreenProps<'SelfTimePunchSuccess'>) {
  const { punchTime, geoName, otherInfo, onDone } = route.params;
  useHeader({ back: () => onDone?.() });

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.time}>
        <IconCheckFill width={32} />
        <AppText style={styles.clock}>{punchTime}</AppText>
      </View>
      <AppText style={styles.line}>{geoName}</AppText>
      <AppText style={styles.line}>{otherInfo}</AppText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: space(20), paddingHorizontal: space(6), gap: space(4) },
  time: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  clock: { fontSize: type.large, fontWeight: '600' },
  line: { fontSize: type.title, textAlign: 'center' },
});

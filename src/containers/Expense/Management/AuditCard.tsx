import type { ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { PressableCard } from '../../../components/list/PressableCard';
import { TitleTag } from '../../../components/TitleTag';
import { color, space, type } from '../../../components/theme';
import { yuan } from '../../../helpers/money';
import { prettyTimestamp } from '../../../helpers/prettyTime';

interface Props {
  head: ReportHead;
  status: { title: string; ink: string };
  onPress(): void;
  /** Stands at the right of what the report is for. */
  children?: ReactNode;
}

/** A report of somebody in the company, as its auditors see it. */
export const AuditCard = ({ head, status, onPress, children }: Props) => (
  <PressableCard onPress={onPress} style={styles.card}>
    <View style={styles.line}>
      <AppText numberOfLines={1} style={styles.name}>
        {head.enoName}
      </AppText>
      <AppText style={styles.small}>{prettyTimestamp(head.submitTime)}</AppText>
    </View>
    <View style={styles.line}>
      <AppText style={styles.amount}>{yuan(head.grossAmount)}</AppText>
      <TitleTag title={status.title} color={status.ink} />
    </View>
    <View style={styles.line}>
      <View style={styles.words}>
        <AppText numberOfLines={1} style={styles.small}>
          {head.enoOrgName}
        </AppText>
        <AppText numberOfLines={2}>{head.purpose}</AppText>
      </View>
      {children}
    </View>
  </PressableCard>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: space(3), marginTop: space(3), paddingVertical: space(3), gap: space(1) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space(3) },
  name: { flex: 1, fontWeight: '600' },
  amount: { fontSize: type.title, fontWeight: '600', fontVariant: ['tabular-nums'] },
  words: { flex: 1 },
  small: { fontSize: type.small, color: color.label },
});

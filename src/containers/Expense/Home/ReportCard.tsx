import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { type Icon, IconFileText } from '../../../components/icons';
import { OpensForms } from '../../../components/list/OpensForms';
import { PressableCard } from '../../../components/list/PressableCard';
import { TitleTag } from '../../../components/TitleTag';
import { color, radius, space, touch, type } from '../../../components/theme';
import { yuan } from '../../../helpers/money';
import { prettyTimestamp } from '../../../helpers/prettyTime';

interface Act {
  title: string;
  Icon: Icon;
  isDanger?: boolean;
  does(): void;
}

interface Props {
  report: ExpenseReport;
  status?: { title: string; ink: string };
  onPress(): void;
  /** At the foot of the card. */
  acts?: Act[];
  children?: ReactNode;
}

/** One report of the employee in a list. */
export function ReportCard({ report: { head }, status, onPress, acts, children }: Props) {
  // What can still be changed is not opened while it may just be submitted.
  const Card = acts ? OpensForms : View;
  return (
    <Card style={styles.card}>
      <PressableCard onPress={onPress} style={styles.body}>
        <View style={styles.line}>
          <AppText style={styles.amount}>{yuan(head?.grossAmount)}</AppText>
          <AppText style={styles.small}>{prettyTimestamp(head?.submitTime)}</AppText>
        </View>
        <View style={styles.line}>
          <AppText numberOfLines={2} style={styles.purpose}>
            {head?.purpose}
          </AppText>
          {status && <TitleTag title={status.title} color={status.ink} />}
        </View>
        {Boolean(head?.abstractDatabase) && (
          <View style={styles.summary}>
            <IconFileText width={16} />
            <AppText numberOfLines={2} style={[styles.small, { flex: 1 }]}>
              {head?.abstractDatabase}
            </AppText>
          </View>
        )}
        {children}
      </PressableCard>
      {acts && (
        <View style={styles.acts}>
          {acts.map(({ title, Icon, isDanger, does }) => {
            const ink = isDanger ? color.red : color.blue;
            return (
              <Pressable
                key={title}
                accessibilityRole="button"
                onPress={does}
                style={({ pressed }) => [styles.act, pressed && { backgroundColor: color.ground }]}
              >
                <Icon width={18} fill={ink} />
                <AppText style={{ color: ink }}>{title}</AppText>
              </Pressable>
            );
          })}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space(3),
    marginTop: space(3),
    borderRadius: radius,
    overflow: 'hidden',
    backgroundColor: color.surface,
  },
  body: { paddingVertical: space(3), gap: space(1) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space(3) },
  amount: { fontSize: type.title, fontWeight: '600', fontVariant: ['tabular-nums'] },
  purpose: { flex: 1 },
  small: { fontSize: type.small, color: color.label },
  summary: { flexDirection: 'row', gap: space(1), alignItems: 'center' },
  acts: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderColor: color.line },
  act: {
    flex: 1,
    flexDirection: 'row',
    gap: space(2),
    minHeight: touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

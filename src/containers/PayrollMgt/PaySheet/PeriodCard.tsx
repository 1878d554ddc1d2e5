import type { PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { HeaderIconButton } from '../../../components/HeaderButtons';
import { IconEllipsis, IconLock, IconUnlock } from '../../../components/icons';
import { OpensForms } from '../../../components/list/OpensForms';
import { PressableCard } from '../../../components/list/PressableCard';
import { color, space } from '../../../components/theme';
import { yuan } from '../../../helpers/money';
import { isLocked } from './periodActions';

interface Props {
  period: PaySheetPeriod;
  onPress(): void;
  onMore(): void;
}

/** One pay sheet of a month: whether it is locked, and what it comes to. */
export function PeriodCard({ period, onPress, onMore }: Props) {
  const { paySheetName, grossEarn, netPay } = period;
  const Lock = isLocked(period) ? IconLock : IconUnlock;
  return (
    <OpensForms>
      <PressableCard style={styles.card} onPress={onPress}>
        <View style={styles.heading}>
          <Lock width={20} />
          <AppText numberOfLines={2} style={styles.name}>
            {paySheetName}
          </AppText>
        </View>
        <Total title="应发合计：" amount={grossEarn} />
        <Total title="实发合计：" amount={netPay} />
      </PressableCard>
      <View style={styles.more}>
        <HeaderIconButton
          icon={<IconEllipsis width={22} />}
          label={`更多：${paySheetName}`}
          onPress={onMore}
        />
      </View>
    </OpensForms>
  );
}

const Total = ({ title, amount }: { title: string; amount?: number }) => (
  <View style={styles.total}>
    <AppText style={styles.label}>{title}</AppText>
    <AppText style={styles.amount}>{yuan(amount)}</AppText>
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: space(3), marginBottom: space(3), paddingVertical: space(3), gap: space(1) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space(2),
    marginRight: space(10),
    minHeight: 28,
  },
  name: { flexShrink: 1, fontWeight: '600' },
  more: { position: 'absolute', top: 0, right: space(3) },
  total: { flexDirection: 'row' },
  label: { color: color.label },
  amount: { fontVariant: ['tabular-nums'] },
});

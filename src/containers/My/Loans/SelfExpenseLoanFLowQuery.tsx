import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { LoanFlow } from '@vorund/korvo-exp-model/lib/records/application';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { WorkList } from '../../../components/list/WorkList';
import { Divider } from '../../../components/Spacers';
import { color, radius, space, type } from '../../../components/theme';
import { writeAudit } from '../../../helpers/audit';
import { yuan } from '../../../helpers/money';
import { prettyTimestamp } from '../../../helpers/prettyTime';
import { readList } from '../../../helpers/read';
import { useUser } from '../../../helpers/session';
import { type Period, PeriodFilter, periodRange } from '../../../shared/PeriodFilter';

const LOAN = 1;
const MONEY_TYPES: Record<number, string> = { [-1]: '红冲', 1: '现金', 2: '报销' };

/** What a person has borrowed and repaid within a period. */
export default function SelfExpenseLoanFLowQuery() {
  const { session } = useUser();
  const [period, setPeriod] = useState<Period>('month');

  useEffect(() => writeAudit({ methodName: '获取借款账户流水', content: '手机端：获取借款账户流水' }), []);

  return (
    <View style={{ flex: 1 }}>
      <Divider />
      <ReadonlyFieldRow title="姓名" value={session?.fullname} />
      <PeriodFilter value={period} onChange={setPeriod}>
        <WorkList
          load={() => readList(exp.myCashAdvanceLoanFlowsGet(periodRange(period)))}
          idOf={({ id }) => id}
          renderItem={(flow) => <FlowCard {...flow} />}
        />
      </PeriodFilter>
    </View>
  );
}

const FlowCard = ({ entryTime, directionFlag, amount = 0, moneyType = 0, payMethodName }: LoanFlow) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <AppText style={styles.small}>{prettyTimestamp(entryTime)}</AppText>
      <AppText style={styles.kind}>{directionFlag === LOAN ? '借款' : '还款'}</AppText>
      <AppText style={styles.amount}>{yuan(amount * (directionFlag || 1))}</AppText>
    </View>
    <AppText style={styles.small}>
      {[MONEY_TYPES[moneyType], payMethodName].filter(Boolean).join('　')}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space(3),
    marginTop: space(3),
    paddingHorizontal: space(4),
    paddingVertical: space(3),
    gap: space(1),
    borderRadius: radius,
    backgroundColor: color.surface,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  kind: { flex: 1, fontWeight: '600' },
  amount: { fontWeight: '600', fontVariant: ['tabular-nums'] },
  small: { fontSize: type.small, color: color.label },
});

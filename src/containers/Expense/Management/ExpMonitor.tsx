import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BarChart } from '../../../components/charts/BarChart';
import type { Figure } from '../../../components/charts/figure';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { RetryRow } from '../../../components/form/RetryRow';
import { useReadAgain } from '../../../components/list/changes';
import { Divider, ListFooter } from '../../../components/Spacers';
import { color, space } from '../../../components/theme';
import { yuan } from '../../../helpers/money';
import { readRecordSoFar } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { useStore } from '../../../helpers/store';

const MONTHS: Figure[] = Array.from({ length: 12 }, (_, month) => ({
  label: `${month + 1}月`,
  value: 0,
  text: '',
}));

function readFigures() {
  const year = new Date().toISOString();
  return readRecordSoFar({
    action: exp.monitorInfo({ year }),
    audit: {
      uiId: 'Std.Desktop.ExpenseDashboard',
      scId: 'Std.ClassExpManageReport',
      methodName: '费用监控',
      content: `查询年份：${year}`,
    },
  });
}

/** What the company spends this year, and what waits to be done about it. */
export default function ExpMonitor() {
  const info = useStore(({ monitor }) => monitor.info) ?? {};
  const [bars, setBars] = useState(MONTHS);
  const [hasFailed, setFailed] = useState(false);
  // A total of zero is an answer too, and must not show before there is one.
  const hasTotal = bars !== MONTHS || info.amountTotal != null;

  const load = useCallback(async () => {
    setFailed(false);
    const figures = await readFigures();
    setFailed(!figures);
    if (!figures) return;
    const sums = listOf(figures.sumByOrgMonthData);
    setBars(
      sums.map(({ name, amount }) => ({ label: name, value: Number(amount ?? 0), text: yuan(amount) })),
    );
  }, []);
  useEffect(() => void load(), [load]);
  // Its tab is kept: who comes back from auditing a report would still read that it waits.
  useReadAgain(load);

  return (
    <ScrollView>
      <Divider />
      {hasFailed && <RetryRow title="本年费用" onPress={load} />}
      <ReadonlyFieldRow title="待审批报销笔数" value={info.reportCount ?? ''} />
      <ReadonlyFieldRow title="待结算报销笔数" value={info.settleCount ?? ''} />
      <ReadonlyFieldRow title="本年累计费用" value={hasTotal ? yuan(info.amountTotal) : ''} />
      <Divider />
      <HeadingRow title="月处理金额" />
      <View style={styles.chart}>
        <BarChart figures={bars} highlighted={new Date().getMonth()} />
      </View>
      <ListFooter />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ chart: { padding: space(4), backgroundColor: color.surface } });

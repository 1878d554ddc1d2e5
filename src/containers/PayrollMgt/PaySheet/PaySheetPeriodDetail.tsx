import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { CacheSnapshot, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { succeeded } from '@vorund/korvo-util';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { offer } from '../../../components/ask';
import { HeaderIconButton } from '../../../components/HeaderButtons';
import { IconEllipsis } from '../../../components/icons';
import { LoadingView } from '../../../components/LoadingView';
import { EmptyList } from '../../../components/list/EmptyList';
import { SortControl } from '../../../components/list/SortControl';
import { ListFooter } from '../../../components/Spacers';
import { color, space } from '../../../components/theme';
import { hideBusy, showBusy, showErrorToast } from '../../../components/toast';
import { perform } from '../../../helpers/perform';
import { readRecord } from '../../../helpers/read';
import { orderBy } from '../../../helpers/records';
import { run, wait } from '../../../helpers/store';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useLeave } from '../../../navigation/useLeave';
import { LINE_HEIGHT, PayRowLine } from './PayRowLine';
import { type ShownRow, shownRow } from './payRows';
import { bandOf, freeze, setPaid, setUnpaid, unfreeze } from './periodActions';

const ORDERS = [
  { key: 'pno', title: '工号' },
  { key: 'orgName', title: '部门' },
  { key: 'grossEarn', title: '应发' },
  { key: 'netPay', title: '实发' },
] as const;
type Order = (typeof ORDERS)[number]['key'];

const FEW = 15;

const cacheAudit = (uiOperationId: number, methodName: string, id: unknown) => ({
  uiId: 'Std.Desktop.Payroll',
  scId: 'Std.ClassPaySheetPeriodCache',
  uiOperationId,
  methodName,
  content: `手机端: 薪酬表 ${methodName}paySheetPeriodId ${id}`,
});

/** Everybody on one pay sheet of one month. The service holds it open for editing until the screen is left. */
export default function PaySheetPeriodDetail({ navigation, route }: ScreenProps<'PaySheetPeriodDetail'>) {
  const { paySheetPeriod: opened, paySheetName, selectedDate, onDone } = route.params;
  const [cache, setCache] = useState<CacheSnapshot>();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [order, setOrder] = useState<Order>('pno');
  const [isEdited, setEdited] = useState(false);
  const paySheetPeriodId = opened.id;

  const load = useCallback(async () => {
    setState('loading');
    const snapshot = await readRecord<CacheSnapshot>({
      action: payroll.paySheetCacheOpen({ paySheetPeriodId }),
      audit: cacheAudit(1, '打开薪酬表缓存', paySheetPeriodId),
    });
    if (snapshot) setCache(snapshot);
    setState(snapshot ? 'loaded' : 'failed');
  }, [paySheetPeriodId]);
  useEffect(() => void load(), [load]);

  const period: PaySheetPeriod = cache?.paySheetPeriod ?? opened;
  const band = bandOf(period);
  const rows = useMemo(() => (cache?.payRows ?? []).map(shownRow), [cache]);
  const sorted = useMemo(() => orderBy(rows, order), [rows, order]);

  const remove = useCallback(
    async ({ enoId }: ShownRow) => {
      const answer = await perform({
        action: payroll.paySheetCacheEnoDelete({ paySheetPeriodId, enoId }),
        audit: {
          ...cacheAudit(6, '删除薪酬表缓存', paySheetPeriodId),
          content: `手机端: 删除paySheetPeriodId：${paySheetPeriodId}, enoId: ${enoId} 的薪酬表缓存`,
        },
        busy: '正在操作',
        done: '操作成功',
      });
      if (!answer) return;
      setEdited(true);
      await load();
    },
    [paySheetPeriodId, load],
  );

  const act = (text: string, action: typeof freeze) => ({
    text,
    does: async () => void ((await action(period)) && (await load())),
  });
  const menu = {
    open: [act('冻结', freeze)],
    frozen: [act('解冻', unfreeze), act('置为已支付', setPaid)],
    paid: [act('置为未支付', setUnpaid)],
  }[band];

  async function close() {
    const answer = await perform({
      action: payroll.paySheetCacheClose({ paySheetPeriodId }),
      audit: cacheAudit(1, '关闭薪酬表缓存', paySheetPeriodId),
    });
    if (answer) onDone?.();
    return Boolean(answer);
  }

  async function save() {
    const waiting = showBusy('正在保存');
    const answer = await run(payroll.paySheetCacheSave({ paySheetPeriodId }));
    if (!succeeded(answer)) {
      hideBusy(waiting);
      return void showErrorToast(answer);
    }
    for (;;) {
      await wait(1000);
      const task = await run(basic.basicImportResultGet({ taskId: answer.data }));
      if (succeeded(task) && task.data?.isFinished !== 1) continue;
      hideBusy(waiting);
      if (!succeeded(task)) return void showErrorToast(task);
      return true;
    }
  }

  const more = <HeaderIconButton icon={<IconEllipsis />} label="更多" onPress={() => offer(...menu)} />;
  useHeader({ title: paySheetName, right: more });
  const isAsked = isEdited && band === 'open';
  const question = { title: '是否保存薪酬表？', message: '薪酬表缓存失效后将丢失编辑内容' };
  useLeave({ question: isAsked ? question : undefined, save, close });

  const openRow = useCallback(
    ({ name }: ShownRow) => navigation.navigate('UseOnPC', { title: name ?? '' }),
    [navigation],
  );

  if (state === 'loading') return <LoadingView loading />;
  if (!cache) return <EmptyList text="未能读取" onRetry={load} />;
  return (
    <>
      <AppText style={styles.month}>
        {selectedDate.selectedYear}年{selectedDate.selectedMonth}月
      </AppText>
      {rows.length > FEW && (
        <SortControl items={[...ORDERS]} value={order} onChange={(key) => setOrder(key as Order)} />
      )}
      <FlatList
        windowSize={7}
        data={sorted}
        keyExtractor={({ key }) => key}
        getItemLayout={(_, index) => ({ index, length: LINE_HEIGHT, offset: index * LINE_HEIGHT })}
        renderItem={({ item }) => (
          <PayRowLine row={item} onPress={openRow} onRemove={band === 'open' ? remove : undefined} />
        )}
        ListEmptyComponent={EmptyList}
        ListFooterComponent={ListFooter}
      />
    </>
  );
}

const styles = StyleSheet.create({ month: { padding: space(4), paddingBottom: 0, color: color.label } });

import { useNavigation } from '@react-navigation/native';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { useCallback, useDeferredValue, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { EmptyList } from '../../../components/list/EmptyList';
import { LongList } from '../../../components/list/LongList';
import { SearchField } from '../../../components/list/SearchField';
import { SortControl } from '../../../components/list/SortControl';
import { ListFooter } from '../../../components/Spacers';
import { color, space } from '../../../components/theme';
import { showSuccess } from '../../../components/toast';
import { listOf } from '../../../helpers/records';
import { useReadings } from '../../../helpers/useReadings';
import type { Routes } from '../../../navigation/routes';
import { byNameOrNumber } from '../../../shared/employees/byNameOrNumber';
import { cacheAudit } from '../audit';
import { changeSheet } from './changeSheet';
import { LINE_HEIGHT, PayRowLine } from './PayRowLine';
import { inOrder, type ShownRow, shownRows } from './payRows';
import { getRow, useSheet } from './shownSheet';

const ORDERS = [
  { key: 'pno', title: '工号' },
  { key: 'orgName', title: '部门' },
  { key: 'grossEarn', title: '应发' },
  { key: 'netPay', title: '实发' },
] as const;
type Order = (typeof ORDERS)[number]['key'];

/** How the list is sorted and searched. */
export interface Arrangement {
  order: Order;
  typed: string;
}

/** So many are seen at a glance. */
const FEW = 15;

const nameOf = ({ name }: ShownRow) => name;

interface Props {
  period: PaySheetPeriod;
  selectedDate: Routes['PaySheetPeriodDetail']['selectedDate'];
  isEditable: boolean;
  arrangement: Arrangement;
  onArrange(arrangement: Arrangement): void;
  again(): Promise<void>;
}

/** The people on the open sheet, with what each is paid. */
export function PayRowList({ period, selectedDate, isEditable, arrangement, onArrange, again }: Props) {
  const navigation = useNavigation();
  const { payRows } = useSheet();
  const { order, typed } = arrangement;
  // On a slow phone the rows take longer than the next letter.
  const text = useDeferredValue(typed);
  const [match, loadReadings] = useReadings();

  const before = useRef<ShownRow[]>([]);
  const rows = useMemo(() => {
    before.current = shownRows(listOf(payRows), before.current);
    return before.current;
  }, [payRows]);
  const isLong = rows.length > FEW;
  const find = useMemo(() => byNameOrNumber(rows, match(rows, nameOf)), [match, rows]);
  const shown = useMemo(() => inOrder(isLong ? find(text) : rows, order), [isLong, find, text, rows, order]);

  const { id } = period;

  const open = useCallback(
    ({ enoId }: ShownRow) => {
      const employee = getRow(period.id, enoId);
      if (employee) navigation.navigate('PaySheetPeriodEno', { employee, paySheetPeriod: period });
    },
    [navigation, period],
  );

  const remove = useCallback(
    async ({ enoId }: ShownRow) => {
      const isRemoved = await changeSheet(id, {
        action: payroll.paySheetCacheEnoDelete({ paySheetPeriodId: id, enoId }),
        audit: cacheAudit(6, '删除薪酬表缓存', `删除paySheetPeriodId：${id}, enoId: ${enoId} 的薪酬表缓存`),
        busy: '正在操作',
        enoIds: [enoId],
      });
      if (isRemoved) showSuccess('操作成功');
    },
    [id],
  );

  const renderItem = useCallback(
    ({ item }: { item: ShownRow }) => (
      <PayRowLine row={item} onPress={open} onRemove={isEditable ? remove : undefined} />
    ),
    [open, remove, isEditable],
  );

  return (
    <View style={{ flex: 1 }}>
      <AppText style={styles.month}>
        {selectedDate.selectedYear}年{selectedDate.selectedMonth}月
      </AppText>
      {isLong && (
        <>
          <SearchField
            value={typed}
            onChange={(typed) => onArrange({ ...arrangement, typed })}
            onFocus={loadReadings}
          />
          <SortControl
            items={[...ORDERS]}
            value={order}
            onChange={(key) => onArrange({ ...arrangement, order: key as Order })}
          />
        </>
      )}
      <LongList
        // Another order, and what is found, is read from its beginning.
        key={`${order} ${text}`}
        again={again}
        data={shown}
        keyExtractor={({ key }) => key}
        getItemLayout={(_, index) => ({ index, length: LINE_HEIGHT, offset: index * LINE_HEIGHT })}
        renderItem={renderItem}
        ListEmptyComponent={EmptyList}
        ListFooterComponent={ListFooter}
      />
      {isEditable && (
        <BottomBar>
          <Button
            kind="plain"
            title="＋ 人员"
            onPress={() => {
              // A search might hide the people who are added.
              onArrange({ ...arrangement, typed: '' });
              navigation.navigate('PaySheetPeriodAddEno', { paySheetPeriod: period });
            }}
            style={{ flex: 1 }}
          />
        </BottomBar>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  month: { padding: space(4), paddingBottom: space(2), color: color.label },
});

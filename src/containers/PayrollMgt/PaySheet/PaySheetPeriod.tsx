import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayMonth, PaySheetPeriod as Period } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { FlatList, StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Loaded } from '../../../components/list/Loaded';
import { PressableCard } from '../../../components/list/PressableCard';
import { ListFooter } from '../../../components/Spacers';
import { space, type } from '../../../components/theme';
import { getMoney } from '../../../helpers/money';
import { writeAudit } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';

const AUDIT = { uiId: 'Std.Desktop.Payroll', scId: 'Std.CLassPayOrg', uiOperationId: 1 };

/** The pay sheets of the current pay month. */
export default function PaySheetPeriod({ navigation }: ScreenProps<'PaySheetPeriod'>) {
  async function load() {
    writeAudit({
      ...AUDIT,
      methodName: '获取薪酬月度列表',
      content: '手机端: 薪酬表 获取薪酬月度列表',
    });
    const months = await readList<PayMonth>(payroll.payOrgPayMonthListGet({ effectDate: null }));
    if (!months) return;
    const [{ year, seqInYear: month }] = months;
    writeAudit({
      ...AUDIT,
      methodName: '根据日期获取薪酬表期间',
      content: `手机端: 薪酬表 根据日期${year}-${month}获取薪酬表期间`,
    });
    const periods = await readList<Period>(payroll.payOrgMonthPaySheetPeriodListGet({ year, month }));
    return (
      periods && {
        periods,
        selectedDate: { selectedYear: year, selectedMonth: month, months: [...months].reverse() },
      }
    );
  }

  return (
    <Loaded load={load}>
      {({ periods, selectedDate }) => (
        <FlatList
          data={periods}
          keyExtractor={({ id }) => String(id)}
          ListHeaderComponent={
            <AppText style={styles.month}>
              {selectedDate.selectedYear}年{selectedDate.selectedMonth}月
            </AppText>
          }
          ListFooterComponent={ListFooter}
          renderItem={({ item }) => (
            <PressableCard
              style={styles.card}
              onPress={() =>
                navigation.navigate('PaySheetPeriodDetail', {
                  paySheetPeriod: item,
                  paySheetName: item.paySheetName,
                  selectedDate,
                })
              }
            >
              <AppText style={styles.name}>{item.paySheetName}</AppText>
              <AppText>应发合计：￥{getMoney(item.grossEarn)}</AppText>
              <AppText>实发合计：￥{getMoney(item.netPay)}</AppText>
            </PressableCard>
          )}
        />
      )}
    </Loaded>
  );
}

const styles = StyleSheet.create({
  month: { padding: space(4), fontSize: type.large },
  card: { marginHorizontal: space(3), marginBottom: space(3), paddingVertical: space(3), gap: space(1) },
  name: { fontWeight: '600' },
});

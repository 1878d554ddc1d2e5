import { useNavigation } from '@react-navigation/native';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PaySheetPeriod as Period } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { StyleSheet } from 'react-native';
import { ask, offer } from '../../../components/ask';
import { Button } from '../../../components/Button';
import { noteChange } from '../../../components/list/changes';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { OpensForms } from '../../../components/list/OpensForms';
import { ListFooter } from '../../../components/Spacers';
import { showAlert } from '../../../components/showAlert';
import { space } from '../../../components/theme';
import { perform } from '../../../helpers/perform';
import { whilePerforming } from '../../../helpers/underway';
import { noteScreen } from '../../../navigation/navigation';
import { pick } from '../../../navigation/pick';
import { useDefaultPaySheet } from '../useDefaultPaySheet';
import { MonthBar } from './MonthBar';
import { maySave } from './openSheet';
import { PeriodCard } from './PeriodCard';
import { isLocked, periodOffers } from './periodActions';
import { isPaidNow, type ShownMonth, usePayMonth } from './usePayMonth';

const MOVES = {
  next: { name: '转下月', uiId: 'Std.Desktop.PayrollNextMonth', ask: payroll.payOrgGoNextMonth },
  previous: { name: '回上月', uiId: 'Std.Desktop.PayrollPrevMonth', ask: payroll.payOrgBackToPrevMonth },
};

/** Why the company cannot go on from a month yet. */
function hindranceOf({ isNewest, periods }: ShownMonth) {
  if (!isNewest) return '只有最新的月份可以转下月';
  if (!periods.every(isLocked)) return '全部薪酬表冻结后，才能转下月';
}

/** The pay sheets of a month, and the step of the whole company to another one. */
export default function PaySheetPeriod() {
  const navigation = useNavigation();
  const defaultPaySheetId = useDefaultPaySheet(
    'tax_calc_enable',
    'tax_zxfjkc_enable',
    'approval_salary_change_enable',
  );
  const payMonth = usePayMonth();

  async function choose({ year, month }: ShownMonth, again: () => Promise<void>) {
    const value = { selectedYear: year, selectedMonth: month };
    const chosen = await pick('PayMonthListModal', { title: '选择付薪期间', value });
    payMonth.pick({ year: chosen?.year ?? year, month: chosen?.seqInYear ?? month });
    await again();
  }

  async function move(direction: keyof typeof MOVES, { year, month }: ShownMonth) {
    const { name, uiId, ask } = MOVES[direction];
    const busy = `正在${name}`;
    const isStillHere = noteScreen();
    const moved = await whilePerforming(async () => {
      // If a colleague has just moved the company, another step would skip a month.
      const isNow = await isPaidNow({ year, month }, busy);
      if (isNow === false) {
        noteChange();
        showAlert('付薪月份已经变化', `企业现在的付薪月份不是${year}年${month}月`);
      }
      if (!isNow) return;
      return perform({
        action: ask({ year, month }),
        audit: {
          uiId,
          scId: 'Std.CLassPayOrg',
          uiOperationId: 3,
          methodName: name,
          content: `手机端: 薪酬表${name}${year}-${month}`,
        },
        busy,
        isStillHere,
      });
    });
    // What was read while the service worked may still tell of the month before.
    payMonth.startAnew(moved ? undefined : { year, month });
  }

  /** It concerns the whole company, and what has been entered for the month. */
  const askToGoBack = (shown: ShownMonth) =>
    ask(
      '确定回上月吗？',
      `整个企业将从${shown.year}年${shown.month}月退回上一个月`,
      { text: '取消' },
      { text: '回上月', isDanger: true, does: () => void move('previous', shown) },
    );

  return (
    <Loaded load={payMonth.load}>
      {(shown, again) => {
        const { months, year, month, periods, isNewest } = shown;
        const selectedDate = { selectedYear: year, selectedMonth: month, months: [...months].reverse() };
        const hindrance = hindranceOf(shown);
        const canGoBack = isNewest && months.length > 1 && !periods.some(isLocked);
        const offerActions = (period: Period) =>
          offer(
            ...periodOffers({
              period,
              selectedDate,
              defaultPaySheetId,
              isWorthNothing: Number(period.grossEarn) === 0,
              async setUp(readOnly) {
                // Leaving the set-up saves the sheet.
                if (!readOnly && !(await maySave(period.id))) return;
                navigation.navigate('PaySheetCols', { paySheetPeriod: period, readOnly, isFromPeriod: true });
              },
            }),
          );
        return (
          <LongList
            data={periods}
            again={again}
            keyExtractor={({ id }) => String(id)}
            ListHeaderComponent={
              <OpensForms>
                <MonthBar
                  {...{ year, month }}
                  onChoose={() => void choose(shown, again)}
                  onNext={hindrance ? undefined : () => void move('next', shown)}
                  onPrevious={canGoBack ? () => askToGoBack(shown) : undefined}
                  hint={hindrance}
                />
              </OpensForms>
            }
            renderItem={({ item }) => (
              <PeriodCard
                period={item}
                onPress={() =>
                  navigation.navigate('PaySheetPeriodDetail', {
                    paySheetPeriod: item,
                    paySheetName: item.paySheetName,
                    selectedDate,
                  })
                }
                onMore={() => offerActions(item)}
              />
            )}
            ListFooterComponent={
              <>
                <Button
                  kind="plain"
                  title="＋ 薪酬表"
                  onPress={() => navigation.navigate('UseOnPC', { title: '添加薪酬表' })}
                  style={styles.add}
                />
                <ListFooter />
              </>
            }
          />
        );
      }}
    </Loaded>
  );
}

const styles = StyleSheet.create({ add: { marginHorizontal: space(3) } });

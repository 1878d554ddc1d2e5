import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { IconArrowRightMb, IconBack } from '../../../components/icons';
import { LoadingView } from '../../../components/LoadingView';
import { EmptyList } from '../../../components/list/EmptyList';
import { Divider, ListFooter } from '../../../components/Spacers';
import { showAlert } from '../../../components/showAlert';
import { isSameId } from '../../../helpers/idString';
import { yuan } from '../../../helpers/money';
import { listOf } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useLeave } from '../../../navigation/useLeave';
import { ElementValues } from './ElementValues';
import { openSheet } from './openSheet';
import { totalOf } from './payRows';
import { isOpen } from './periodActions';
import { StepBar } from './StepBar';
import { noteSeen, useSheet } from './shownSheet';
import { useSetUp } from './useSetUp';

/** What one employee is paid, value by value. The others on the sheet are a step away. */
export default function PaySheetPeriodEno({ navigation, route }: ScreenProps<'PaySheetPeriodEno'>) {
  const { employee, paySheetPeriod } = route.params;
  const { payRows, showElements, paidPayAdvances, paySheetPeriod: period = paySheetPeriod } = useSheet();
  // A colleague may freeze the sheet meanwhile.
  const readOnly = !isOpen(period);
  const [chosen, choose] = useState(employee);
  const rows = listOf(payRows);
  const place = rows.findIndex(({ enoId }) => isSameId(enoId, chosen.enoId));
  const row = rows[place] ?? chosen;

  function step(by: 1 | -1) {
    const next = rows[place + by];
    if (next) return choose(next);
    showAlert(by > 0 ? '当前人员是最后一个，无法下一个' : '当前人员是第一个，无法上一个');
  }

  const [isReading, setReading] = useState(false);
  const setUp = useSetUp(paySheetPeriod, async () => {
    setReading(true);
    await openSheet(paySheetPeriod.id);
    setReading(false);
  });

  useHeader({
    title: row.name ?? '',
    right: readOnly ? undefined : <HeaderTextButton title="设置" onPress={() => setUp(false)} />,
  });
  // After this screen, leaving the sheet asks whether to save it.
  useLeave({ close: async () => readOnly || noteSeen(paySheetPeriod.id) });

  if (isReading) return <LoadingView loading />;
  // A colleague may have removed the employee.
  if (payRows && place < 0) return <EmptyList text="该员工已不在薪酬表中" />;
  return (
    <View style={{ flex: 1 }}>
      <StepBar
        steps={[
          { title: '上一个', Mark: IconBack, onPress: () => step(-1) },
          { title: '下一个', Mark: IconArrowRightMb, onPress: () => step(1) },
        ]}
      />
      <ScrollView showsVerticalScrollIndicator={false}>
        {listOf(showElements).map((element) => (
          <ElementValues
            key={element.id}
            {...{ element, row, readOnly }}
            advances={listOf(paidPayAdvances)}
            onOpen={(column) =>
              navigation.navigate('PaySheetPeriodField', {
                itemField: column,
                itemElement: element,
                selectEmployee: row,
                paySheetPeriod: period,
              })
            }
          />
        ))}
        <Totals row={row} besideArrows={!readOnly} />
        <ListFooter />
      </ScrollView>
    </View>
  );
}

const Totals = ({ row, besideArrows }: { row: PayRow; besideArrows: boolean }) => {
  const totals: [string, number | undefined][] = [
    ['应发', totalOf(row, 'gross_earn')],
    ['应扣', totalOf(row, 'deduction')],
    ['实发', totalOf(row, 'net_pay')],
    ['已发放额', row.payAmountDone],
    ['发放余额', row.payAmount],
  ];
  return (
    <>
      <Divider />
      <HeadingRow title="应发实发" />
      {totals.map(([title, amount]) => (
        <ReadonlyFieldRow
          key={title}
          title={title}
          value={yuan(amount, 'grouped')}
          besideArrows={besideArrows}
        />
      ))}
    </>
  );
};

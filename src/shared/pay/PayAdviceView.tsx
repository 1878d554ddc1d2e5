import type { PayAdvice } from '@vorund/korvo-payroll-model/lib/records/myPayroll';
import type { PayValue, PayValues } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import { ReadonlyFieldRow } from '../../components/form/ReadonlyFieldRow';
import { Caption } from '../../components/list/Caption';
import { Divider, ListFooter } from '../../components/Spacers';
import { color, space, type } from '../../components/theme';
import { listOf } from '../../helpers/records';
import { plainAmount } from './plainAmount';

interface Props {
  /** Of a payment in advance, not of a month's pay. */
  isEarnPayAdvance?: boolean;
  value?: PayAdvice | null;
}

/** What a person is paid, item by item. */
export function PayAdviceView({ isEarnPayAdvance = false, value }: Props) {
  const advice = value ?? {};
  return (
    <View>
      <Divider />
      <ReadonlyFieldRow title="姓名" value={advice.name} />
      <ReadonlyFieldRow title="工号" value={advice.pno} />
      <ReadonlyFieldRow title="部门" value={advice.orgName} />
      <Divider />
      <ReadonlyFieldRow title="月度" value={`${advice.year ?? ''}年${advice.month ?? ''}月`} />
      {isEarnPayAdvance ? <Advance {...advice} /> : <Month {...advice} />}
      <ListFooter />
    </View>
  );
}

const firstOf = (column?: PayValue) => column?.values?.[0];

const columnOf = (group: PayValues | undefined, name: string) =>
  listOf(group?.dataColumns).find((column) => column.name === name);

const TOTALS = [
  { name: 'gross_earn', title: '应发', isMain: true },
  { name: 'deduction', title: '应扣', isMain: false },
  { name: 'net_pay', title: '实发', isMain: true },
];

const Month = ({ pay, elementDatas }: PayAdvice) => (
  <>
    {TOTALS.map(({ name, title, isMain }) => {
      const column = columnOf(pay, name);
      const amount = firstOf(column);
      if (!amount) return null;
      const style = isMain && styles.main;
      return (
        <FormFieldRow
          key={name}
          title={column?.nameConcept || title}
          titleStyle={style}
          align="right"
          value={plainAmount(amount)}
          contentStyle={style}
        />
      );
    })}
    {listOf(elementDatas).map(({ name, nameConcept, dataColumns }) =>
      listOf(dataColumns).length ? (
        <View key={name}>
          <Caption text={nameConcept} />
          {listOf(dataColumns).map((column) => (
            <ReadonlyFieldRow
              key={column.name}
              title={column.nameConcept}
              value={column.datatypeName === 'currency' ? plainAmount(firstOf(column)) : firstOf(column)}
            />
          ))}
        </View>
      ) : null,
    )}
  </>
);

function Advance({ elementDatas, taxAmount, payAmount }: PayAdvice) {
  const [element] = listOf(elementDatas);
  return (
    <>
      <ReadonlyFieldRow title="收入项目" value={element?.nameConcept} />
      <Divider />
      <ReadonlyFieldRow title="金额" value={plainAmount(firstOf(columnOf(element, 'pay_value')))} />
      <ReadonlyFieldRow title="预扣个税" value={plainAmount(taxAmount)} />
      <ReadonlyFieldRow title="支付额" value={plainAmount(payAmount)} />
      <AppText style={styles.notes}>
        {`备注：
(1) 预扣个税按本项收入占本月已录入收入的比例计算。即：预扣个税=基于本月已录入薪酬的代扣个税额*(本项收入额/本月已录入收入额)。
(2) 本月度的代扣个税在本月正常发薪时间一并结算。`}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  main: { fontWeight: '600', color: color.text },
  notes: { padding: space(4), fontSize: type.small, color: color.label },
});

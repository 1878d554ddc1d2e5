import { parseFormula } from '@vorund/korvo-payroll-model/lib/formula';
import { failureOf, hasFailed } from '@vorund/korvo-payroll-model/lib/payRow';
import type {
  ElementVariable,
  PaidAdvance,
  PayElement,
  PayRow,
  PayValue,
} from '@vorund/korvo-payroll-model/lib/records/paySheet';
import dayjs from 'dayjs';
import { isOn } from '../../../components/form/flags';
import { asDay } from '../../../components/form/period';
import { isSameId } from '../../../helpers/idString';
import { getMoney } from '../../../helpers/money';
import { listOf } from '../../../helpers/records';

const SHOWN_DATE = 'YYYY/MM/DD';
const KEPT_DATE = 'YYYY-MM-DD';
const DATE = /^(\d{4})[-/.年](\d{1,2})[-/.月](\d{1,2})日?$/;
/** Money has no more than cents. What is longer was typed behind another value, and rounding would keep that one. */
const NUMBER = /^-?(\d+|\d{1,3}(,\d{3})+)?(\.\d{0,2})?$/;

/** Tax is the service's own to reckon. */
const TAX_TABLES = ['ded_tax', 'erp_tax'];

const dateText = (value: string | number) => {
  const date = dayjs(asDay(value));
  return date.isValid() ? date.format(SHOWN_DATE) : String(value);
};

interface Kind {
  placeholder: string;
  show(value: string | number): string;
  /** How it stands in an input, where that is not what is shown. */
  type?(value: string | number): string;
  fault: string;
}

const amount = {
  show: (value: string | number) => getMoney(value, 'grouped'),
  type: (value: string | number) => getMoney(value),
  fault: '请输入数字，最多2位小数',
};

const KINDS: Record<string, Kind> = {
  dateTime: { placeholder: '时间', show: dateText, fault: '请输入日期，如 2024/07/31' },
  numeric: { ...amount, placeholder: '数字' },
  currency: { ...amount, placeholder: '金额' },
  int: { placeholder: '整数', show: (value) => String(Math.round(Number(value))), fault: '请输入整数' },
};

export const kindOf = ({ datatypeName = '' }: ElementVariable): Kind | undefined => KINDS[datatypeName];

type Value = string | number | null;
const isEmpty = (value?: Value) => value == null || value === '';

/** What a person reads of a value. */
export function valueText(column: ElementVariable, value?: Value) {
  const text = isEmpty(value) ? '' : (kindOf(column)?.show(value as string) ?? '');
  return text && column.name === 'pay_value' ? `¥ ${text}` : text;
}

/** The same in an input. */
export function typedText(column: ElementVariable, value?: Value) {
  const kind = kindOf(column);
  return isEmpty(value) || !kind ? '' : (kind.type ?? kind.show)(value as string);
}

/** A typed text as the pay sheet keeps it; nothing when it is no such value. */
export function valueIn({ datatypeName }: ElementVariable, typed: string): string | undefined {
  const text = typed.trim();
  if (datatypeName === 'dateTime') {
    if (!text) return '';
    const [, year, month, day] = DATE.exec(text) ?? [];
    const date = dayjs(new Date(Number(year), Number(month) - 1, Number(day)));
    // 2024-02-30 would be a day in March.
    const isReal = date.month() + 1 === Number(month) && date.date() === Number(day);
    return isReal ? date.format(KEPT_DATE) : undefined;
  }
  // What has been emptied counts as 0.
  if (!/^$|\d/.test(text) || !NUMBER.test(text)) return;
  const number = Number(text.replaceAll(',', ''));
  if (datatypeName === 'int' && !Number.isInteger(number)) return;
  return getMoney(number);
}

/** The values of one employee for an element. */
const dataOf = (row: PayRow, name?: string) => listOf(row.elementDatas).find((data) => data.name === name);

const kept = (row: PayRow, element: Pick<PayElement, 'code'>, column: ElementVariable) =>
  listOf(dataOf(row, element.code)?.dataColumns).find(({ name }) => name === column.name);

export const keptValue = (...place: Parameters<typeof kept>) => kept(...place)?.values?.[0];

/** What a person reads there. Where a formula has failed, that is the reason: the value is not what they are due. */
export function shownValue(row: PayRow, element: PayElement, column: ElementVariable) {
  const value = kept(row, element, column);
  return value && hasFailed(value) ? failureOf(value) : valueText(column, value?.values?.[0]);
}

/** A copy of the row with another value; what the row did not have yet is added. */
export function withValue(row: PayRow, element: PayElement, column: ElementVariable, value: string): PayRow {
  const name = element.tableName ?? element.code ?? '';
  const changed = { name: column.name ?? '', values: [value] };
  const put = <T extends { name: string }>(list: T[], entry: T) =>
    list.some((one) => one.name === entry.name)
      ? list.map((one) => (one.name === entry.name ? { ...one, ...entry } : one))
      : [...list, entry];
  const dataColumns = put<PayValue>(listOf(dataOf(row, name)?.dataColumns), changed);
  return { ...row, elementDatas: put(listOf(row.elementDatas), { name, dataColumns }) };
}

/** Whether an advance has paid the whole element, or one column of it. */
export const isAdvanced = (advances: PaidAdvance[], { id }: PayElement, column?: ElementVariable) =>
  advances.some(({ earnEid, varColId }) =>
    column ? varColId != null && isSameId(varColId, column.id) : isSameId(earnEid, id) && varColId == null,
  );

function isComputed({ name, pipes }: PayElement, { nameConcept }: ElementVariable) {
  const keys = [nameConcept, `${name}.${nameConcept}`];
  return parseFormula(pipes?.[0]?.formulaText).some(({ key }) => keys.includes(key));
}

/** Whether a person may type the value. */
export const isTyped = (advances: PaidAdvance[], element: PayElement, column: ElementVariable) =>
  kindOf(column) !== undefined &&
  !isOn(column.entryDisabled) &&
  !isAdvanced(advances, element) &&
  !isAdvanced(advances, element, column) &&
  !TAX_TABLES.includes(column.tableName ?? '') &&
  !isComputed(element, column);

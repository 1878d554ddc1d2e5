import { clauseOf } from './formula';
import { formulaTextOf, getWidthWithTitle, PAY_ELEMENT, stylePcDisplayFormat } from './layout';
import { groupColumns, isAmountOf, matchElements } from './matching';
import type { CacheSnapshot, Column, ElementVariable, PaidAdvance, PayElement } from './records/paySheet';

interface ShownPaySheet extends Pick<CacheSnapshot, 'showElements' | 'paidPayAdvances'> {
  paySheet?: { stylePcDisplay?: string | null };
}

/** The columns of a pay sheet's grid. What a pay advance has paid is marked. */
export function matchingColumns({ paySheet, showElements, paidPayAdvances }: ShownPaySheet): Column[] {
  const elements = showElements ?? [];
  const layout = stylePcDisplayFormat(paySheet?.stylePcDisplay);
  const added = elements
    .filter(({ id }) => !layout.some(({ elementId }) => elementId === id))
    .map(({ id }): Column => ({ elementId: id, isElement: 1 }));
  const columns = layout.flatMap((column) =>
    column.elementId === PAY_ELEMENT ? [...added, column] : column,
  );

  let hasAdvances = false;
  return matchElements(columns, elements, (column, element) => {
    if (element) {
      const group = gridGroup(column, element, paidPayAdvances ?? []);
      hasAdvances ||= isPaidAhead(group);
      return group;
    }
    const isTotals = column.isElement === 1 && column.elementId === PAY_ELEMENT;
    return isTotals ? totalsGroup(column, hasAdvances) : { ...column, editable: false };
  });
}

function gridGroup(group: Column, element: PayElement, advances: PaidAdvance[]): Column {
  const formulaText = formulaTextOf(element);
  const ofElement = advances.filter(({ earnEid }) => earnEid === element.id);
  return {
    ...group,
    ...element,
    title: element.name,
    formulaText,
    children: groupColumns(group, element, ({ child, variable }) => ({
      ...entryInGrid(child ?? variable, variable, element, formulaText),
      isPayAdvanceElementVar: Number(ofElement.some(({ varColId }) => varColId === variable.id)),
    })),
    status: 0,
    isPayAdvanceElement: Number(ofElement.length > 0 && !ofElement[0].varColId),
  };
}

function entryInGrid(
  { entryDisabled }: ElementVariable,
  variable: ElementVariable,
  element: PayElement,
  formulaText: string,
) {
  if (isAmountOf(['ded_tax', 'erp_tax', 'ern_lwf'], variable.tableName, variable)) {
    return { formulaText: '', editable: false };
  }
  const clause = clauseOf(formulaText, variable.nameConcept, element.name);
  return { formulaText: clause ?? '', editable: !clause && (!formulaText || !entryDisabled) };
}

const isPaidAhead = ({ isPayAdvanceElement, children }: Column) =>
  isPayAdvanceElement === 1 ||
  (children ?? []).some(({ isPayAdvanceElementVar }) => isPayAdvanceElementVar === 1);

const amountColumn = (title: string, name: string, dataIndex: string): Column => ({
  title,
  name,
  dataIndex,
  width: getWidthWithTitle(title),
  tableName: 'pay',
  editable: false,
  datatypeName: 'currency',
});

const TOTALS: Record<string, string> = { 应发: 'gross_earn', 应扣: 'deduction' };

function totalsGroup(group: Column, hasAdvances: boolean): Column {
  const totals = (group.children ?? [])
    .filter(({ name, isPayAdvanceColumn }) => name !== 'status' && !isPayAdvanceColumn)
    .map((child) => {
      const title = child.title === '应付' ? '应发' : (child.title ?? '');
      const name = TOTALS[title] ?? 'net_pay';
      return { ...child, ...amountColumn(title, name, `pay_${name}`) };
    });
  const advances = [
    { ...amountColumn('已发放额', 'payAmountDone', 'payAmountDone'), isPayAdvanceColumn: 1 },
    { ...amountColumn('发放余额', 'payAmount', 'payAmount'), isPayAdvanceColumn: 1 },
  ];
  const status: Column = {
    title: '已支付',
    name: 'status',
    dataIndex: 'status',
    datatypeName: 'bool',
    tableName: 'pay',
    editable: true,
  };
  const columns = [...totals, ...(hasAdvances ? advances : []), status];
  const title = group.title === '应付实发' ? '应发实发' : group.title;
  return { ...group, title, tableName: 'pay', children: columns, columns };
}

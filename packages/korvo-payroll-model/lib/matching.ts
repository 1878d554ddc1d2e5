import { clauseOf } from './formula';
import {
  formulaTextOf,
  getWidthWithTitle,
  isElementGroup,
  PAY_ELEMENT,
  stylePcDisplayFormat,
  visibleVariables,
} from './layout';
import type { CacheSnapshot, Column, ElementVariable, PaidAdvance, PayElement } from './records/paySheet';

/** The fixed columns, the pay totals and the groups of the given elements. */
export const columnsOfElements = (columns: Column[], elements: PayElement[]) =>
  columns.filter(
    ({ isElement, elementId }) =>
      isElement === 0 || elementId === PAY_ELEMENT || elements.some(({ id }) => id === elementId),
  );

/** A visible variable with the child of its group that shows it, if there is one yet. */
interface Match {
  child?: Column;
  variable: ElementVariable;
}

/** Brings a group in line with its element's visible variables: new ones stand before the last child. */
export function matchChildren(
  { children }: Column,
  element: PayElement,
  shows: (child: Column, variable: ElementVariable) => boolean,
) {
  const variables = visibleVariables(element);
  const matches: Partial<Match>[] = (children ?? []).map((child) => ({
    child,
    variable: variables.find((variable) => shows(child, variable)),
  }));
  for (const variable of variables) {
    if (matches.some((match) => match.variable === variable)) continue;
    matches.splice(Math.max(matches.length - 1, 0), 0, { variable });
  }
  return matches.filter((match): match is Match => match.variable !== undefined);
}

/** The amounts of these elements are the service's to work out. */
const isAmountOf = (tableNames: string[], tableName: string | undefined, { name }: ElementVariable) =>
  name === 'pay_value' && tableNames.includes(tableName ?? '');

/** A group's columns, the element's amount last. `entry` says how each one gets its values. */
const groupColumns = (
  group: Column,
  element: PayElement,
  entry: (match: Match) => Pick<Column, 'formulaText' | 'editable'>,
): Column[] =>
  matchChildren(group, element, (child, variable) => child.name === variable.name)
    .sort((a, b) => Number(a.variable.name === 'pay_value') - Number(b.variable.name === 'pay_value'))
    .map((match) => {
      const { variable } = match;
      const dataIndex = `${element.tableName}_${variable.name}`;
      return {
        ...variable,
        title: variable.nameConcept,
        width: getWidthWithTitle(variable.nameConcept),
        dataIndex,
        key: dataIndex,
        align: 'center',
        ...entry(match),
      };
    });

/** The layout as the column set-up lists it. */
export const matchColumns = (columns: Column[], elements: PayElement[]): Column[] =>
  columnsOfElements(columns, elements).map((column) => {
    const element = isElementGroup(column) && elements.find(({ id }) => id === column.elementId);
    if (!element) return { ...column, editable: false };
    const formulaText = formulaTextOf(element);
    return {
      ...element,
      adviceIndex: column.adviceIndex,
      adviceHide: column.adviceHide,
      key: element.tableName,
      isElement: 1,
      elementId: element.id,
      title: element.name,
      formulaText,
      children: groupColumns(column, element, ({ variable }) => {
        if (isAmountOf(['ded_tax', 'erp_tax'], element.tableName, variable)) {
          return { formulaText: '', editable: false };
        }
        const clause = clauseOf(formulaText, variable.nameConcept);
        return { formulaText: clause ?? '', editable: !clause };
      }),
      status: 0,
    };
  });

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

  return columnsOfElements(columns, elements)
    .map((column) => {
      const element = isElementGroup(column) && elements.find(({ id }) => id === column.elementId);
      return element ? gridGroup(column, element, paidPayAdvances ?? []) : { ...column, editable: false };
    })
    .map((column, i, all) =>
      column.isElement === 1 && column.elementId === PAY_ELEMENT
        ? totalsGroup(column, all.slice(0, i).some(hasAdvance))
        : column,
    );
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

const hasAdvance = ({ isPayAdvanceElement, children }: Column) =>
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

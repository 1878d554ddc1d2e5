import { clauseOf } from './formula';
import { formulaTextOf, getWidthWithTitle, isElementGroup, PAY_ELEMENT, visibleVariables } from './layout';
import type { Column, ElementVariable, PayElement } from './records/paySheet';

/**
 * Keeps the fixed columns, the pay totals and the groups of the given elements, and hands each group its element.
 */
export const matchElements = (
  columns: Column[],
  elements: PayElement[],
  match: (column: Column, element?: PayElement) => Column,
) =>
  columns.flatMap((column) => {
    const element = elements.find(({ id }) => id === column.elementId);
    if (column.isElement !== 0 && column.elementId !== PAY_ELEMENT && !element) return [];
    return match(column, isElementGroup(column) ? element : undefined);
  });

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
export const isAmountOf = (tableNames: string[], tableName: string | undefined, { name }: ElementVariable) =>
  name === 'pay_value' && tableNames.includes(tableName ?? '');

/** A group's columns, the element's amount last. `entry` says how each one gets its values. */
export const groupColumns = (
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
export const matchColumns = (columns: Column[], elements: PayElement[]) =>
  matchElements(columns, elements, (column, element) => {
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

import { objKeysOmit } from './objKeysOmit';
import type { Column, ElementVariable, PayElement } from './records/paySheet';

/** The element of the pay totals. Every layout shows it. */
export const PAY_ELEMENT = 9;
/** An element that stands for its children. */
const GROUPING_ELEMENT = 2;

/** Columns that a grid adds around a layout. */
const PSEUDO_COLUMNS = ['index', 'last', 'space'];
/** What a grid hangs on the columns that it draws. */
const DISPLAY_FIELDS = ['onHeaderCell', 'render', 'projectInfo', 'sub_index'];

/** Room for two characters, and 14 for each one more. */
export const getWidthWithTitle = (title?: string | null) => 86 + 14 * ((title?.length ?? 0) - 2);

/** An element's group of columns, but for the one of the pay totals. */
export const isElementGroup = ({ isElement, elementId }: Column) =>
  isElement === 1 && elementId !== PAY_ELEMENT;

export const visibleVariables = ({ columns }: Partial<PayElement>): ElementVariable[] =>
  (columns ?? []).filter(
    ({ operation, id = 0 }) => operation === 2 || operation === 3 || (operation === 1 && id > 0),
  );

export const formulaTextOf = ({ pipes }: PayElement) => pipes?.[0]?.formulaText || '';

export function parseLayout(text?: string | null): Column[] {
  const columns = text ? JSON.parse(text) : [];
  return Array.isArray(columns) ? columns : [];
}

export const flatten = (columns: Column[]) =>
  columns.flatMap((column) => (column.elementId === GROUPING_ELEMENT ? (column.children ?? []) : column));

/** Reads a stored layout. */
export const stylePcDisplayFormat = (text?: string | null) => flatten(parseLayout(text));

const withoutPseudoColumns = (columns: Column[]) =>
  columns.filter(({ dataIndex = '' }) => !PSEUDO_COLUMNS.includes(dataIndex));

const withoutPlaceholders = (columns?: Column[] | null) =>
  (columns ?? []).filter(({ dataIndex }) => dataIndex !== '');

/** A column as the service keeps it, without the children that only a grid shows. */
export const storedColumn = (column: Column): Column =>
  column.isElement === 1
    ? { ...column, children: withoutPlaceholders(column.children), status: 0 }
    : { ...column };

/** Writes a layout with its columns as they are. */
export const filterPcDisplayStyle = (columns: Column[]) =>
  JSON.stringify(withoutPseudoColumns(columns).map(storedColumn));

/** Writes a layout with the positions of its columns, and without what only a grid needs. */
export const handleColumnsToPcDisplayStyle = (columns: Column[]) =>
  JSON.stringify(
    withoutPseudoColumns(columns).map((column) =>
      isElementGroup(column)
        ? {
            ...objKeysOmit(column, ['columns', 'pipes']),
            children: withoutPlaceholders(column.children).map((child, i) => ({
              ...objKeysOmit(child, DISPLAY_FIELDS),
              subIndex: i + 1,
            })),
            status: 0,
          }
        : column,
    ),
  );

import { mergeElement, newColumn, newGroup } from './gridColumns';
import { getWidthWithTitle, storedColumn } from './layout';
import { matchElements } from './matching';
import type { Operation } from './onPayload';
import { fillerRows, toGridRow } from './payRow';
import type { PaySheetCache } from './paySheetCacheState';
import type { Cell, Column, GridRow, PayRow } from './records/paySheet';

type Change = (columns: Column[]) => Column[];

/** Changes the shown layout and the stored one in step: they agree position by position. */
const changeLayouts = (state: PaySheetCache, change: Change): PaySheetCache => ({
  ...state,
  pcDisplayStyle: change(state.pcDisplayStyle),
  serverDisplayStyle: change(
    state.pcDisplayStyle.map((_, i) => storedColumn(state.serverDisplayStyle[i] ?? {})),
  ),
});

const changeElement =
  (elementId: unknown, change: (column: Column) => Column): Change =>
  (columns) =>
    columns.map((column) => (column.elementId === elementId ? change(column) : column));

const changeChildren = (elementId: unknown, change: Change): Change =>
  changeElement(elementId, (column) => ({ ...column, children: change(column.children ?? []) }));

const insertAt =
  (index: number, ...added: Column[]): Change =>
  (columns) => [...columns.slice(0, index), ...added, ...columns.slice(index)];

/** Exchanges a column with the one behind it, where both exist. */
const swapAt =
  (index: number): Change =>
  (columns) =>
    index < 0 || index + 1 >= columns.length
      ? columns
      : [...columns.slice(0, index), columns[index + 1], columns[index], ...columns.slice(index + 2)];

const move =
  (offset: number): Operation<PaySheetCache> =>
  (state, { elementCol, projectCol, index }) => {
    const swap = swapAt(index + offset);
    if (!projectCol || Object.keys(projectCol).length === 0) return changeLayouts(state, swap);
    return changeLayouts(
      state,
      changeChildren(elementCol.elementId, (children) =>
        children.some(({ dataIndex }) => dataIndex === projectCol.dataIndex) ? swap(children) : children,
      ),
    );
  };

/** Rows that only fill the grid have no employment, and stay. */
export const replaceRow = (state: PaySheetCache, row: GridRow): PaySheetCache => ({
  ...state,
  payRows: state.payRows.map((old) => (row.enoId != null && old.enoId === row.enoId ? row : old)),
});

/** What changes the grid of a pay sheet without the service. */
export const gridOperations = {
  addPipeAndElementVarToPcDisplayStyle(state, payload) {
    const columns = matchElements(state.pcDisplayStyle, payload.elementList, (column, element) =>
      element ? mergeElement(column, element) : column,
    );
    return { ...state, pcDisplayStyle: columns, serverDisplayStyle: columns };
  },
  moveRight: move(0),
  moveLeft: move(-1),
  deleteElementVar(state, { elementId, colId }) {
    const drop = changeChildren(elementId, (children) => children.filter(({ id }) => id !== colId));
    return {
      ...state,
      pcDisplayStyle: drop(state.pcDisplayStyle),
      serverDisplayStyle: drop(state.serverDisplayStyle),
    };
  },
  deleteElement: (state, { id }) =>
    changeLayouts(state, (columns) => columns.filter((_, i) => state.pcDisplayStyle[i].elementId !== id)),
  setElementVar: (state, { elementId, colId, name }) =>
    changeLayouts(
      state,
      changeChildren(elementId, (children) =>
        children.map((child) => (child.id === colId ? { ...child, title: name } : child)),
      ),
    ),
  setElement: (state, { elementId, name }) =>
    changeLayouts(
      state,
      changeElement(elementId, (column) => ({ ...column, title: name })),
    ),
  /** The new column stands behind the chosen one, but before the last two. */
  addElementVar(state, { elementId, col, index, returnData }) {
    if (!returnData?.name) return state;
    const group = state.pcDisplayStyle.find((column) => column.elementId === elementId);
    const count = group?.children?.length ?? 0;
    const position = Math.max(Math.min(index + 1, count - 2), 0);
    const column = { ...newColumn(col.nameConcept, returnData.name), datatypeName: col.datatypeName };
    return changeLayouts(state, changeChildren(elementId, insertAt(position, column)));
  },
  addShowElements(state, { elements, index }) {
    const position = index === state.pcDisplayStyle.length - 2 ? Math.max(index - 1, 0) : index;
    return changeLayouts(state, insertAt(position, ...elements.map(newGroup).reverse()));
  },
  setPayRowsAndEnoIds(state, payload) {
    const payRows: PayRow[] = payload.payRows ?? [];
    return {
      ...state,
      payRows: [...payRows.map(toGridRow), ...fillerRows(20)],
      enoIds: payRows.map(({ enoId }) => enoId),
    };
  },
  setEnoPayRowEditable(state, { data, dataIndex }) {
    const cell: Cell | string | undefined = data[dataIndex];
    return replaceRow(
      state,
      cell instanceof Object ? { ...data, [dataIndex]: { ...cell, editing: true } } : data,
    );
  },
  setEnoPayRowVal: (state, { payRow }) => ({ ...replaceRow(state, payRow), editPayRow: payRow }),
  updatePayRows: (state, { data }) => replaceRow(state, toGridRow(data)),
  setPayRowsNormal: (state) => ({ ...state, payRows: fillerRows(28) }),
  deletePayRowsEno(state, payload) {
    const deleted = new Set(payload.enoIds);
    return { ...state, payRows: state.payRows.filter(({ enoId }) => !deleted.has(enoId)) };
  },
} satisfies Record<string, Operation<PaySheetCache>>;

export const paySheetCacheReducers = { getWidthWithTitle, ...gridOperations };

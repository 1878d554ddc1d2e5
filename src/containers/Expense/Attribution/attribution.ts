import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ChosenRow } from '../../../components/form/choices';
import { isOn } from '../../../components/form/flags';
import { idString, isSameId } from '../../../helpers/idString';
import { listOf } from '../../../helpers/records';
import type { ReportRole } from '../../../navigation/params/expense';

const HIDDEN = '0';
const READABLE = '1';
const REQUIRED = '3';
const LONGEST = 14;

type Cells = PropertyCell[] | null | undefined;

/** What expenses belong to, as far as a row has room for it. */
export function attributionText(cells: Cells) {
  const text = listOf(cells)
    .flatMap(({ valueName }) => valueName || [])
    .join(',');
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text;
}

/** The value of each column, whatever order the service has put them in. */
export const valuesOf = (cells: Cells) =>
  Object.fromEntries(listOf(cells).map(({ colId, value }) => [colId, value]));

const isInUse = ({ enable }: PropertyColumn) => isOn(enable);

const optionOf = (column: PropertyColumn, role: ReportRole) => idString(column[`${role}OptionId`]);

export const showsAttribution = (columns: PropertyColumn[], role: ReportRole) =>
  columns.some((column) => isInUse(column) && optionOf(column, role) !== HIDDEN);

/** The columns in use that somebody sees, and what they may do with each. */
export const columnsFor = (columns: PropertyColumn[], role: ReportRole) =>
  columns.flatMap((column) => {
    const option = optionOf(column, role);
    if (!isInUse(column) || !option || option === HIDDEN) return [];
    return [{ ...column, isReadOnly: option === READABLE, isRequired: option === REQUIRED }];
  });

/** Whether somebody still has something to fill in. */
export function lacksAttribution(columns: PropertyColumn[], role: ReportRole, cells: Cells) {
  const required = columns.filter((column) => isInUse(column) && optionOf(column, role) === REQUIRED);
  if (required.length === 0) return false;
  const held = listOf(cells);
  if (held.length === 0) return true;
  return required.some(({ colId }) => held.some((cell) => isSameId(cell.colId, colId) && !cell.value));
}

export const cellOf = (cells: PropertyCell[], colId: string) =>
  cells.find((cell) => isSameId(cell.colId, colId));

export function withCell(cells: PropertyCell[], colId: string, chosen: ChosenRow | null): PropertyCell[] {
  // The choice of nothing has a name, too.
  const [value, valueName] = chosen?.id == null ? [null, null] : [chosen.id, chosen.name ?? null];
  const cell = { colId, value, valueName };
  const held = cellOf(cells, colId);
  return held ? cells.map((one) => (one === held ? { ...one, ...cell } : one)) : [...cells, cell];
}

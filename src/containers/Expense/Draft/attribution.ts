import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';

const HIDDEN = '0';
const REQUIRED = '3';
const LONGEST = 14;

type Cells = PropertyCell[] | null | undefined;

/** What a report's expenses belong to, as far as a row has room for it. */
export function attributionText(cells: Cells) {
  const text = (cells ?? []).flatMap(({ valueName }) => valueName || []).join(',');
  return text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text;
}

export const showsAttribution = (columns: PropertyColumn[]) =>
  columns.some(({ enable, reporterOptionId }) => enable === 1 && reporterOptionId !== HIDDEN);

/** Whether the reporter still has something to fill in. */
export function lacksAttribution(columns: PropertyColumn[], cells: Cells) {
  const required = columns.filter(
    ({ enable, reporterOptionId }) => enable === 1 && reporterOptionId === REQUIRED,
  );
  if (required.length === 0) return false;
  if (!cells?.length) return true;
  return required.some(({ colId }) => cells.some((cell) => cell.colId === colId && !cell.value));
}

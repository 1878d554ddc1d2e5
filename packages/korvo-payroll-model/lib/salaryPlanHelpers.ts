import type { Envelope } from '@vorund/korvo-util';
import { flatten, parseLayout } from './layout';
import type { Column } from './records/paySheet';

export { updateState } from '@vorund/korvo-util';
export { filterPcDisplayStyle } from './layout';

/** What any thrown error is told as. */
export const unknownFailure = (): Envelope<null> => ({ code: '-1', description: '未知异常', data: null });

export const handleError = (_error: unknown, onError?: (answer: Envelope<null>) => void) =>
  onError?.(unknownFailure());

/** A column that a grid adds around a layout. */
const pseudoColumn = (name: string, rest: Column): Column => ({
  isElement: 0,
  title: '',
  dataCol: name,
  dataIndex: name,
  key: name,
  editable: false,
  level: 1,
  align: 'center',
  sortable: false,
  ...rest,
});

/** A stored layout as grid columns, with the grid's own columns around them. */
export function handlePcDisplayStyle(text?: string | null): Column[] {
  const columns = parseLayout(text);
  if (columns.length === 0) return [];
  const first = columns[0].dataIndex === 'index' ? [] : [pseudoColumn('index', { width: 40, fixed: 'left' })];
  const last = columns[columns.length - 1].dataIndex === 'last' ? [] : [pseudoColumn('last', { width: 31 })];
  return flatten([...first, ...columns, ...last, pseudoColumn('space', {})]);
}

/** The elements of grid columns, the outermost two left out. */
export const getElementIdList = (columns?: Column[] | null) =>
  (columns ?? [])
    .slice(1, -1)
    .filter(({ isElement }) => isElement === 1)
    .map(({ elementId }) => elementId);

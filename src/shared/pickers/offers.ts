import type { Limits } from '../../navigation/params/pickers';

/** The rows that the caller offers. Ids are compared exactly: the text "70" does not name the number 70. */
export function limit<Row extends { id?: unknown }>(
  rows: Row[] | undefined,
  { includeIds, excludeIds }: Limits,
): Row[] | undefined {
  const included = new Set<unknown>(includeIds);
  const excluded = new Set<unknown>(excludeIds);
  return rows?.filter(({ id }) => (included.size === 0 || included.has(id)) && !excluded.has(id));
}

/** Puts "无" first, where the caller allows to choose nothing; not in place of rows that could not be read. */
export const orNone = <Row extends object>(rows: Row[] | undefined, allowNull = false, name = 'name') =>
  rows && allowNull ? [{ id: null, [name]: '无' } as Row, ...rows] : rows;

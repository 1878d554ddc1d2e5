/**
 * Names rows. Behind a name that several have stand as many of its marks as tell it from the others, such as the unit that
 * somebody works in.
 */
export function tellApart<Row>(
  rows: Row[],
  nameOf: (row: Row) => string | undefined,
  marksOf: (row: Row) => (string | undefined)[],
) {
  /** From the shortest on. */
  function waysToName(row: Row): string[] {
    const name = nameOf(row) ?? '';
    const marks = marksOf(row).filter(Boolean);
    return [name, ...marks.map((_, last) => `${name}（${marks.slice(0, last + 1).join(' ')}）`)];
  }
  const counts = new Map<string, number>();
  for (const name of rows.flatMap(waysToName)) counts.set(name, (counts.get(name) ?? 0) + 1);
  return (row: Row) => {
    const ways = waysToName(row);
    return ways.find((name) => counts.get(name) === 1) ?? ways[0];
  };
}

interface Employee {
  fullname?: string;
  orgName?: string;
  pno?: string;
}

/** By their unit, and by their job number where that is the same too. */
export const tellPeopleApart = (people: Employee[]) =>
  tellApart(
    people,
    ({ fullname }) => fullname,
    ({ orgName, pno }) => [orgName, pno],
  );

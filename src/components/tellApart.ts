interface Employee {
  fullname?: string;
  orgName?: string;
  pno?: string;
}

/** From the shortest on. */
function waysToName({ fullname, orgName, pno }: Employee): string[] {
  const name = fullname ?? '';
  const marks = [orgName, pno].filter(Boolean);
  return [name, ...marks.map((_, last) => `${name}（${marks.slice(0, last + 1).join(' ')}）`)];
}

/** Names people. Behind a name that several have stands their unit, and their job number where that is the same too. */
export function tellApart(people: Employee[]) {
  const counts = new Map<string, number>();
  for (const name of people.flatMap(waysToName)) counts.set(name, (counts.get(name) ?? 0) + 1);
  return (employee: Employee) => {
    const ways = waysToName(employee);
    return ways.find((name) => counts.get(name) === 1) ?? ways[0];
  };
}

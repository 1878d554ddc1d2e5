import type { EmployeeNode, EmployeeTree, UnitNode } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Readings } from '../../../helpers/useReadings';
import { groupBy } from './groupBy';

type Nodes = EmployeeTree['nodes'];

/** A text is the letter above the people whose names begin with it. */
export type EmployeeListRow = string | Nodes[number];

type Sections = Iterable<[letter: string, people: EmployeeNode[]]>;

/** Puts people under letters. */
export type SectionsOf = (people: EmployeeNode[], readings: Readings) => Sections;

export const employeesOf = (nodes: Nodes) => nodes.filter((node) => node.type === 'emp');

/** The units right below one, and the people in it; at the top everybody. */
export function employeeRows(
  nodes: Nodes,
  unit: UnitNode | undefined,
  sectionsOf: (people: EmployeeNode[]) => Sections,
): EmployeeListRow[] {
  const unitId = unit?.id ?? null;
  const rows: EmployeeListRow[] = nodes.filter(
    (node) => node.type === 'org' && node.count > 0 && node.parentId === unitId,
  );
  const people = employeesOf(nodes).filter(({ parentId }) => !unit || parentId === unitId);
  for (const [letter, section] of sectionsOf(people)) {
    rows.push(letter);
    for (const person of section) rows.push(person);
  }
  return rows;
}

/** By the first letter of the name's reading. */
export const byReading: SectionsOf = (people, { sectionLetter }) =>
  [...groupBy(people, ({ fullname = '' }) => sectionLetter(fullname))].sort(([a], [b]) => (a < b ? -1 : 1));

/** What a Chinese dictionary has first under each letter from "a" on, and the letters. */
const FIRST_CHARACTERS = '阿八嚓哒妸发旮哈讥咔垃痳拏噢妑七呥扨它穵夕丫帀';
const LETTERS = '*abcdefghjklmnopqrstwxyz';

const { compare } = new Intl.Collator('zh-Hans-CN');

/** By the name's place in a Chinese dictionary, also within a letter. */
export const byDictionary: SectionsOf = (people) => {
  const sorted = [...people].sort((a, b) => compare(a.fullname ?? '', b.fullname ?? ''));
  let letter = 0;
  return groupBy(sorted, ({ fullname = '' }) => {
    while (letter < FIRST_CHARACTERS.length && compare(fullname, FIRST_CHARACTERS[letter]) >= 0) letter++;
    return LETTERS[letter];
  });
};

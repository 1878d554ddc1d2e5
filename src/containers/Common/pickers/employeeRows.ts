import type { EmployeeNode, EmployeeTree, UnitNode } from '@vorund/korvo-hr-model/lib/records/tree';
import { byDictionaryOrder, compareChinese as compare } from '../../../helpers/dictionaryOrder';
import { groupBy } from '../../../helpers/groupBy';
import { isSameId } from '../../../helpers/idString';
import { chineseLetter, firstCharacter, sectionLetter } from './sectionLetter';

type Nodes = EmployeeTree['nodes'];

/** A text is the letter above the people whose names begin with it. */
export type EmployeeListRow = string | Nodes[number];

/** Puts people under letters. */
export type SectionsOf = (people: EmployeeNode[]) => [letter: string, people: EmployeeNode[]][];

export const employeesOf = (nodes: Nodes) => nodes.filter((node) => node.type === 'emp');

/** The units right below one, and the people in it; at the top everybody. */
export function employeeRows(
  nodes: Nodes,
  unit: UnitNode | undefined,
  sectionsOf: SectionsOf,
): EmployeeListRow[] {
  const unitId = unit?.id ?? null;
  const rows: EmployeeListRow[] = nodes.filter(
    (node) => node.type === 'org' && node.count > 0 && isSameId(node.parentId, unitId),
  );
  const people = employeesOf(nodes).filter(({ parentId }) => !unit || isSameId(parentId, unitId));
  for (const [letter, section] of sectionsOf(people)) {
    rows.push(letter);
    for (const person of section) rows.push(person);
  }
  return rows;
}

const nameOf = ({ fullname }: EmployeeNode) => fullname ?? '';

/** By the first letter of the name's reading. */
export const byReading: SectionsOf = (people) =>
  inOrder(groupBy(people, (person) => sectionLetter(nameOf(person))));

/** As a Chinese dictionary lists them, which has names of other scripts at its end and the rest at its beginning. */
export const byDictionary: SectionsOf = (people) =>
  inOrder(
    groupBy(byDictionaryOrder(people, nameOf), (person) => {
      const name = nameOf(person);
      const letter = chineseLetter(firstCharacter(name)) ?? (compare(name, '阿') < 0 ? '*' : 'z');
      return letter.toLowerCase();
    }),
  );

const inOrder = (sections: Map<string, EmployeeNode[]>) => [...sections].sort(([a], [b]) => (a < b ? -1 : 1));

import type { EmployeeTree } from '@vorund/korvo-hr-model/lib/records/tree';
import { expect, test } from 'vitest';
import { tellPeopleApart } from '../../../../components/tellApart';
import { byDictionary, byReading, employeeRows } from '../employeeRows';

const unit = (id: string, parentId: string | null, count: number) =>
  ({ id, name: id, parentId, type: 'org', count, data: {} }) as const;
const person = (fullname: string, parentId: string | null) =>
  ({ id: fullname, name: fullname, fullname, parentId, type: 'emp', data: {} }) as const;

const company = unit('company', null, 5);
const nodes: EmployeeTree['nodes'] = [
  company,
  unit('sales', 'company', 4),
  unit('nobody', 'company', 0),
  person('赵云', 'company'),
  person('单雄信', 'sales'),
  person('赵倩', 'sales'),
  person('Tom', 'sales'),
  person('7号', 'sales'),
  person('刘备', null),
  { ...person('无名', 'nobody'), fullname: null as never },
];

test.each([
  ['at the top everybody', undefined, byReading, 'company # 7号 无名 L 刘备 S 单雄信 T Tom Z 赵云 赵倩'],
  ['in a unit its own people', company, byReading, 'sales Z 赵云'],
  [
    'in the order of a dictionary',
    undefined,
    byDictionary,
    'company * 无名 7号 l 刘备 s 单雄信 z 赵倩 赵云 Tom',
  ],
] as const)('the employee picker shows %s', (_, opened, sectionsOf, rows) => {
  const shown = employeeRows(nodes, opened, sectionsOf).map((row) =>
    typeof row === 'string' ? row : row.id,
  );
  expect(shown.join(' ')).toBe(rows);
});

test('people of one name are told apart by their unit, or by their job number', () => {
  const people = [
    { fullname: '王敏', orgName: '财务部', pno: '1' },
    { fullname: '王敏', orgName: '质量部', pno: '2' },
    { fullname: '王敏', orgName: '质量部', pno: '3' },
    { fullname: '王敏', pno: '4' },
    { fullname: '李强', orgName: '质量部', pno: '5' },
  ];
  expect([...people, { fullname: '王敏' }].map(tellPeopleApart(people))).toEqual([
    '王敏（财务部）',
    '王敏（质量部 2）',
    '王敏（质量部 3）',
    '王敏（4）',
    '李强',
    '王敏',
  ]);
});

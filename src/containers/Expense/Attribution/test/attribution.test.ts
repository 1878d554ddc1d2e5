import type { PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import { expect, test } from 'vitest';
import { attributionText, columnsFor, lacksAttribution, withCell } from '../attribution';

const column = (colId: string, auditorOptionId: PropertyColumn['auditorOptionId'], enable = 1) => ({
  colId,
  enable,
  auditorOptionId,
  approverOptionId: '2' as const,
});
const COLUMNS = [column('unit', '3'), column('project', '2'), column('unused', '3', 0)];
const unit = (value: number | string | null) => ({ colId: 'unit', value });

test.each([
  ['nothing is known of it', undefined, true],
  ['the required one is empty', [unit(null), { colId: 'project', value: 1 }], true],
  ['the required one is zero', [unit(0)], true],
  ['the required one is filled', [unit(7)], false],
  ['the service says nothing of the required one', [{ colId: 'project', value: 1 }], false],
])('a report waits for what it belongs to when %s', (_, cells, isLacking) => {
  expect(lacksAttribution(COLUMNS, 'auditor', cells)).toBe(isLacking);
  // An approver has to fill in nothing.
  expect(lacksAttribution(COLUMNS, 'approver', cells)).toBe(false);
});

test('what a company requires counts in whatever form a service sends it', () => {
  const [required] = COLUMNS;
  const inOtherForm = { ...required, enable: '1', auditorOptionId: 3 } as unknown as PropertyColumn;
  expect(lacksAttribution([inOtherForm], 'auditor', [unit(null)])).toBe(true);
});

test('columns out of use are not asked for, and an optional one can be emptied again', () => {
  expect(columnsFor(COLUMNS, 'auditor').map(({ colId }) => colId)).toEqual(['unit', 'project']);
  const cells = withCell([unit(7)], 'project', { id: 1, name: '智能仓储' });
  expect(withCell(cells, 'project', { id: null, name: '无' })).toEqual([
    unit(7),
    { colId: 'project', value: null, valueName: null },
  ]);
});

test('what expenses belong to is cut where a row ends', () => {
  const cells = [{ colId: 'unit', valueName: '平台开发部' }, { colId: 'project' }];
  const and = (valueName: string) => attributionText([...cells, { colId: 'customer', valueName }]);
  expect(and('新一代控制器项')).toBe('平台开发部,新一代控制器项');
  expect(and('新一代控制器项目')).toBe('平台开发部,新一代控制器项目');
  expect(and('新一代控制器项目组')).toBe('平台开发部,新一代控制器项目...');
});

import { expect, test } from 'vitest';
import { groupExpenseTypes } from '../expenseTypes';

const types = [
  { id: '10', name: '差旅', nonRef: 1 },
  { id: '20', name: '住宿', parentId: '' },
  { id: '11', name: '飞机', parentId: '10' },
  { id: '12', name: '补贴', parentId: '10', isPerDiem: 1 },
  { id: '111', name: '改签', parentId: '11' },
  { id: '30', name: '补助', parentId: null as never, isPerDiem: 1 },
  { id: '40', name: '停用', disabled: 1 },
  { id: '51', name: '没有上级', parentId: '50' },
  { id: '60', name: '出差补贴', nonRef: 1 },
  { id: '61', name: '伙食补贴', parentId: '60', isPerDiem: 1 },
];

test.each([
  [{}, ['差旅 飞机 改签 补贴', '住宿', '补助', '出差补贴 伙食补贴']],
  [{ excludePerdiem: true }, ['差旅 飞机 改签', '住宿']],
  [{ includeIds: ['11', '20', '40'] }, ['飞机', '住宿']],
  [{ excludeIds: ['10', 20] }, ['飞机 改签 补贴', '住宿', '补助', '出差补贴 伙食补贴']],
  [{ showCompoundExpType: true, includeIds: [-1] }, ['(明细)']],
])('%j offers %j', (params, groups) => {
  expect(groupExpenseTypes(types, params).map((group) => group.map(({ name }) => name).join(' '))).toEqual(
    groups,
  );
});

import { createActions, createStore } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { payrollReportM } from '../lib/payrollReportM';

const service = fakeService();
const actions = createActions({ payrollReportM });

const change = (name: string, nameConcept: string, ...amounts: (string | number)[]) => {
  const [diffs, prevs, currs] = amounts.map((amount) => [amount]);
  return { name, nameConcept, diffs, prevs, currs };
};
const heads = { name: 'eno', nameConcept: '人数', dataColumns: [change('count', '人数', 0, 3, 3)] };
const wages = (...dataColumns: object[]) => ({ name: 'wage', nameConcept: '薪资', dataColumns });
const base = change('base', '基本工资', '12.50', '-', 12.5);
const bonus = change('bonus', '奖金', '0.00', 0, '-0');

async function report(name: 'payChangesGet' | 'payChangeSumGet', data: unknown) {
  const store = createStore([payrollReportM]);
  service.reply = { code: '2000', data };
  const args = { sessionId: 's', sumField: { nameConcept: '部门' } };
  await store.dispatch(
    name === 'payChangesGet'
      ? actions.payrollReportMPayChangesGet(args)
      : actions.payrollReportMPayChangeSumGet(args),
  );
  return store.getState().payrollReportM as typeof payrollReportM.state;
}

test('pay changes are a table of three rows for each employee and the total', async () => {
  const state = await report('payChangesGet', [
    { pno: '01', name: '李雷', orgName: '财务部', elementDatas: [heads, wages(base, bonus)] },
    {
      name: '',
      elementDatas: [wages(base, change('late', '补发', 1, 2, 3), change('late', '补发', 4, 5, 6))],
    },
  ]);
  expect(state.payrollReportMColumn.map(({ title }) => title)).toEqual([
    '工号',
    '姓名',
    '部门',
    '月份',
    '薪资',
  ]);
  expect(state.payrollReportMColumn[4]).toMatchObject({
    dataIndex: 'wage',
    children: [
      { title: '奖金', dataIndex: 'wage_bonus', width: 86 },
      { title: '基本工资', dataIndex: 'wage_base', width: 114 },
    ],
  });
  expect(state.columnsWidth).toBe(4 * 85 + 86 + 114);
  expect(state.payrollReportMPersonCount).toBe(1);
  const one = { pno: '01', name: '李雷', orgName: '财务部', wage_bonus: '', key: expect.any(String) };
  const all = { pno: '合计', name: '合计', orgName: '合计', key: expect.any(String) };
  expect(state.payrollReportMDataSource).toEqual([
    { ...one, month: '差异', wage_base: '12.50' },
    { ...one, month: '上月', wage_base: '-' },
    { ...one, month: '本月', wage_base: 12.5 },
    { ...all, month: '差异', wage_base: '12.50', wage_late: 1 },
    { ...all, month: '上月', wage_base: '-', wage_late: 2 },
    { ...all, month: '本月', wage_base: 12.5, wage_late: 3 },
  ]);
});

test('summed pay changes count heads, by an element of their own where there is one', async () => {
  const state = await report('payChangeSumGet', [
    { sumObjectId: 4, sumObjectName: '财务部', enoCount: 3, elementDatas: [wages(base)] },
    { sumObjectId: -1, sumObjectName: 'all', enoCount: 9, elementDatas: [heads] },
  ]);
  expect(state.payrollReportMColumn.map(({ title }) => title)).toEqual(['部门', '月份', '人数', '薪资']);
  expect(state.columnsWidth).toBe(3 * 85 + 114);
  expect(
    state.payrollReportMDataSource.map(({ sumObjectName, month, enoCount }) => [
      sumObjectName,
      month,
      enoCount,
    ]),
  ).toEqual([
    ['财务部', '差异', 3],
    ['财务部', '上月', '-'],
    ['财务部', '本月', '-'],
    ['合计', '差异', ''],
    ['合计', '上月', 3],
    ['合计', '本月', 3],
  ]);
});

test('an answer without records is an empty table, one without amounts is none', async () => {
  const empty = { payrollReportMDataSource: [], payrollReportMPersonCount: 0 };
  expect(await report('payChangesGet', null)).toMatchObject({ ...empty, columnsWidth: 340 });
  expect(await report('payChangeSumGet', [])).toMatchObject({ ...empty, columnsWidth: 255 });
  const untitled = { elementDatas: [wages({ name: 'base' })] };
  for (const record of [{ pno: '01' }, untitled])
    expect(await report('payChangesGet', [record])).toMatchObject({ payrollReportMColumn: [] });
});

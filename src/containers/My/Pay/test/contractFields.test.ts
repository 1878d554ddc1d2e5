import type { LaborContractDetail } from '@vorund/korvo-hr-model/lib/records/laborContract';
import { expect, test } from 'vitest';
import { type ContractOptions, contractFields } from '../contractFields';

const CONTRACT: LaborContractDetail = {
  gradeName: 'P5',
  posName: '平台开发部软件工程师',
  salary: '{"step":3,"base_pay":5000}',
  monthes: 0,
  contractSalary: 8000,
  probationSalary: '6000' as never,
};

const rowsOf = (contract: LaborContractDetail, options: ContractOptions = {}) =>
  contractFields(contract, options)
    .flatMap(({ fields }) => fields)
    .map(({ title, value }) => [
      title,
      (typeof value === 'function' ? value(contract) : contract[value]) ?? '',
    ]);

test('the grade stands once, with the pay where a contract is bound to the work', () => {
  const grades = (options: ContractOptions) =>
    rowsOf(CONTRACT, options).flatMap(([title, value]) =>
      ['岗位', '职级', '职阶', '年薪'].includes(String(title)) ? [`${title}${value}`] : [],
    );
  expect(grades({})).toEqual(['职级P5']);
  expect(grades({ pos_management_model: 1, labor_contract_bind_to_work_enable: 1 })).toEqual([
    '岗位平台开发部软件工程师',
    '职级P5',
    '职阶3',
    '年薪',
  ]);
  expect(rowsOf({ salary: 'none' }, { labor_contract_bind_to_work_enable: 1 })).toContainEqual(['职阶', '']);
});

test('terms and salaries have their unit, and are empty where there are none', () => {
  expect(rowsOf(CONTRACT)).toEqual(
    expect.arrayContaining([
      ['合同期限', ''],
      ['合同工资', '8000 元/月'],
      ['试用期工资', ''],
    ]),
  );
});

test('what ended a contract is told by its state, where that is known', () => {
  const titles = (statusName: string | null) =>
    rowsOf({ ...CONTRACT, statusName: statusName as never }).map(([title]) => title);
  expect(titles('终止')).toContain('终止原因');
  expect(titles(null)).toContain('原因');
});

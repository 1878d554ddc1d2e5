import { expect, test } from 'vitest';
import { formulaFault } from '../formulaFault';

test.each([
  ['=[基本工资]*2', undefined],
  ['1000', '开头'],
  ['=1;2', '开头'],
  ['=（[基本工资]+100）*2', '英文括号'],
  ['=[补贴（夜班）]*2', undefined],
  ['=IF([班次]="夜班（A）",100,0)', undefined],
])('of %s the person reads %s', (formula, told) => {
  if (told) expect(formulaFault(formula)).toContain(told);
  else expect(formulaFault(formula)).toBeUndefined();
});

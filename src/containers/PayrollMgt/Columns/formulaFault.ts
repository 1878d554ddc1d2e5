import { parseFormula } from '@vorund/korvo-payroll-model/lib/formula';

const CHINESE_BRACKETS = /[（）【】［］]/;
/** Names of columns and quoted texts may have any signs. */
const NAMES_AND_TEXTS = /\[[^\]]*\]|"[^"]*"|'[^']*'/g;

/** Why the service could not calculate with a typed formula, in words for the person. */
export function formulaFault(formula: string) {
  // Whatever has no equals sign would be left out.
  if (!formula.startsWith('=') || !parseFormula(formula).every(({ right }) => right))
    return '公式须以“=”开头，如 =[基本工资]+100';
  if (CHINESE_BRACKETS.test(formula.replace(NAMES_AND_TEXTS, '')))
    return '公式中的括号须为英文括号，如 ([基本工资]+100)*2';
}

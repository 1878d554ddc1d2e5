/*
 * Pins down what the edit type of an element lets a company change, which variables may be moved,
 * when a formula counts as computing a variable, and how a column group is shortened and read
 * back. The rules are called directly, with no store or service.
 */
import { expect, test } from 'vitest';
import * as rules from '../lib/elementRules';

const mine = { name: 'bonus', nameConcept: '奖金', editType: 2 };

// The rights build up with the number: 10 gives formulas, 11 adds columns, 12 the element, 20 its
// removal. The text '20' gives none.
test.each([
  { editType: 0, may: [] as string[] },
  { editType: 10, may: ['formulas'] },
  { editType: 11, may: ['formulas', 'columns'] },
  { editType: 12, may: ['formulas', 'columns', 'element'] },
  { editType: 20, may: ['formulas', 'columns', 'element', 'removal'] },
  { editType: '20', may: [] as string[] },
  { editType: undefined, may: [] as string[] },
])('a company may change of an element of type $editType: $may', ({ editType, may }) => {
  const element = { editType: editType as number };
  const allowed = {
    formulas: rules.elementCanEditPipe(element),
    columns: rules.elementCanEditVar(element),
    element: rules.elementCanEdit(element),
    removal: rules.elementCanDelete(element),
  };
  // `filter` keeps the order of the keys in `allowed`, so `may` has to list its words in that
  // order.
  expect(Object.keys(allowed).filter((what) => allowed[what as keyof typeof allowed])).toEqual(may);
  expect(rules.elementVarCanEdit(element, mine)).toBe(may.includes('columns'));
  // The variable's own edit type counts too: 1 bars editing even where the element's columns are
  // open.
  expect(rules.elementVarCanEdit(element, { ...mine, editType: 1 })).toBe(false);
  expect(rules.elementVarCanMove(element, mine)).toBe(may.includes('columns'));
});

test('the pay totals and the amount of an element stay where they are', () => {
  // Edit type 20 allows everything else, so only the id, here as text, can be what bars the move.
  expect(rules.elementVarCanMove({ id: '9', editType: 20 }, mine)).toBe(false);
  expect(rules.elementVarCanMove({ id: 5, editType: 20 }, { name: 'pay_value' })).toBe(false);
  expect(rules.elementVarCanMove(undefined, undefined)).toBe(false);
});

test.each([
  { formulaText: '[薪资.奖金]=a;', isCalculated: true },
  { formulaText: '[津贴]=b;[奖金]=a;', isCalculated: true },
  { formulaText: '[奖金2]=a;', isCalculated: false },
  { formulaText: null, isCalculated: false },
])('whether $formulaText computes a column', ({ formulaText, isCalculated }) => {
  // The formula sits in the second pipe, so an empty first one must not end the search. '[奖金2]'
  // guards against matching by the beginning of a name.
  const element = { name: '薪资', pipes: [{ formulaText: '' }, { formulaText }] };
  expect(rules.isCalculatedVar(element, mine)).toBe(isCalculated);
});

test('a group is written in short, and read from that', () => {
  const short = rules.elementWithStyleItem({ elementId: 5, children: [{ name: 'bonus', title: '奖金' }] });
  expect(short).toEqual({ id: 5, columns: [{ name: 'bonus' }] });
  expect(rules.styleItemWithElement(short)).toEqual({
    elementId: 5,
    children: [{ name: 'bonus', valCol: 'bonus' }],
  });
  expect(rules.elementWithStyleItem({ elementId: 5 })).toEqual({ id: 5, columns: [] });
});

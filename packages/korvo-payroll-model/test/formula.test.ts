/*
 * Covers how a formula text is split into entries and how two such texts are merged. Merging goes
 * by column, so what counts as the same column decides most of the cases.
 */
import { expect, test } from 'vitest';
import { mergeFormula, parseFormula } from '../lib/formula';

// Only the first '=' divides an entry, so IF(a=b,1,2) stays whole. Blank text still yields one
// entry with an empty key, while null yields none.
test.each([
  {
    text: ' [基本工资]=a+b; [奖金]=c; ',
    entries: [
      { key: '基本工资', left: '[基本工资]', right: 'a+b' },
      { key: '奖金', left: '[奖金]', right: 'c' },
    ],
  },
  { text: '[奖金]=IF(a=b,1,2)', entries: [{ key: '奖金', left: '[奖金]', right: 'IF(a=b,1,2)' }] },
  { text: '[a] =1', entries: [{ key: 'a', left: '[a]', right: '1' }] },
  { text: '[奖金]', entries: [{ key: '奖金', left: '[奖金]' }] },
  { text: '; ;', entries: [{ key: '', left: '' }] },
  { text: null, entries: [] },
])('the entries of $text', ({ text, entries }) => {
  expect(parseFormula(text)).toEqual(entries);
});

// In the first case 薪资. is dropped from the old key, which makes both entries 奖金; the old one goes
// and the new one is put at the end. A dot within a number such as 1.5 does not cut a name.
test.each([
  {
    what: 'replaces a column',
    base: '[基本工资]=a;[薪资.奖金]=b;',
    addition: '[奖金]=c',
    merged: '[基本工资]=a;[奖金]=c;',
  },
  {
    what: 'keeps a column given nothing',
    base: '[基本工资]=a;',
    addition: '[奖金]',
    merged: '[基本工资]=a;',
  },
  { what: 'removes an emptied column', base: '[奖金]=b;', addition: '[奖金]', merged: '' },
  { what: 'starts a text', base: undefined, addition: '[奖金]=c', merged: '[奖金]=c' },
  { what: 'has nothing to add', base: '[奖金]=c', addition: undefined, merged: '[奖金]=c' },
  {
    what: 'keeps two new entries',
    base: '[a]=1;',
    addition: '[奖金]=1;[薪资.奖金]=2',
    merged: '[a]=1;[奖金]=1;[奖金]=2;',
  },
  {
    what: 'keeps the later of two',
    base: '[奖金]=0;',
    addition: '[奖金]=1;[薪资.奖金]=2',
    merged: '[奖金]=2;',
  },
  {
    what: 'tells columns with numbers in their names apart',
    base: '[1.5倍加班费]=a;[加班.2.5倍加班费]=b;',
    addition: '[1.5倍加班费]=c',
    merged: '[2.5倍加班费]=b;[1.5倍加班费]=c;',
  },
  {
    what: "takes off the element's own name alone",
    base: '[社保.个人]=a;[薪资.公积金.个人]=b;',
    addition: '[社保.个人]=c',
    element: '薪资',
    merged: '[公积金.个人]=b;[社保.个人]=c;',
  },
  {
    what: 'keeps comparisons whole',
    base: '[a]=IF(x=1,2,3);',
    addition: '[b]=y==2',
    merged: '[a]=IF(x=1,2,3);[b]=y==2;',
  },
])('a merge $what', ({ base, addition, element, merged }) => {
  // Most cases pass no `element`. With 薪资 given, only that prefix falls away: 薪资.公积金.个人 becomes
  // 公积金.个人, while 社保.个人 keeps its full name.
  expect(mergeFormula(base, addition, element)).toBe(merged);
});

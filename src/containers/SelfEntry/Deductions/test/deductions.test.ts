import { expect, test } from 'vitest';
import { settled, shareText } from '../Elderly/sharing';
import { childrenAmong, correctedIn } from '../Family/childrenAmong';
import { filledIn } from '../filledIn';
import { loanOf } from '../Housing/loans';
import { chosenRegion, regionPath, regionText } from '../Housing/regions';

test.each([
  [{ isOnlyChild: 0, proportionType: 1 }, 0, 2000],
  [{ isOnlyChild: 0, proportionType: 1 }, 1, 1000],
  [{ isOnlyChild: 0, proportionType: 1 }, 2, 666],
  [{ isOnlyChild: 0, proportionType: 2, deduction: 800 }, 3, 800],
  [{ isOnlyChild: 1, proportionType: null, deduction: null }, 2, null],
])('%j among %i others deducts %s a month', (lrsyShare, others, deduction) => {
  const lrsyGtsyrs = Array.from({ length: others }, (_, place) => ({ name: `兄弟${place}` }));
  const support = settled({ lrsyGtsyrs, lrsyShare });
  expect(support.lrsyShare?.deduction).toBe(deduction);
  expect(support.lrsyGtsyrs).toHaveLength(lrsyShare.isOnlyChild ? 0 : others);
});

test('a year can be filled in whose missing parts the service sends as null', () => {
  const year = filledIn({ lrsyShare: null, zfzjs: null, xljys: [], spouse: { name: '周雅宁' } } as never);
  expect(year).toEqual({ spouse: { name: '周雅宁' } });
  expect(settled({ lrsyShare: year.lrsyShare })).toEqual({ lrsyGtsyrs: [] });
});

test('a share is told in a line, with what is missing of it', () => {
  expect(shareText({})).toBe('');
  expect(shareText({ isOnlyChild: 0, proportionType: 2, deduction: null })).toBe(
    '非独生子女，赡养人约定分摊，本年度月扣除金额0元',
  );
  // Some services send numbers as texts.
  expect(shareText({ isOnlyChild: '0', proportionType: '1', deduction: '1000' } as never)).toBe(
    '非独生子女，赡养人平均分摊，本年度月扣除金额1000元',
  );
});

test('a city that nobody touches stays the same city', () => {
  const region = { provinceId: '320000', provinceName: '江苏省', cityId: '320500', cityName: '苏州市' };
  const chosen = chosenRegion('320500', region);
  expect(chosen).toEqual({ id: '320500', name: '苏州市' });
  expect(chosenRegion(chosen.id, regionPath(chosen))).toEqual(chosen);
  expect(regionText({ provinceName: '江苏省' })).toBe('江苏省');
});

test('of several loans of a kind the last is kept, and none of a kind that was taken away', () => {
  const loans = [
    { loanType: 2, loanContractNo: 'A', loanMonthes: 240 },
    { loanType: 2, loanContractNo: 'B', loanMonthes: 360 },
  ];
  expect(loanOf('fund', loans)).toBeUndefined();
  expect(loanOf('bank', loans)).toMatchObject({ loanType: 2, loanContractNo: 'B', loanMonthes: '360' });
});

test('a child is offered once, with what its number tells', () => {
  const child = { name: '沈一诺', idno: '320500201605141061' };
  const stages = [
    { ...child, eduStageName: '学前教育阶段', genderId: null },
    { ...child, eduStageName: '义务教育' },
  ];
  expect(childrenAmong(stages).map(({ record }) => record)).toEqual([
    expect.objectContaining({ genderId: 1 }),
  ]);
  expect(childrenAmong(stages, [child])).toEqual([]);
});

test('a child that is corrected in one list is the same child in the other', () => {
  const [child, other] = [
    { name: '沈一诺', idno: '320500201605141061' },
    { name: '沈一言', idno: '320500201805141062' },
  ];
  const education = [
    { ...child, genderId: 1, schoolName: '星湾学校' },
    { ...other, schoolName: '星湾幼儿园' },
  ];
  // The number of a boy.
  const corrected = { ...child, idno: '320500201605141077' };
  expect(correctedIn(education, [child, other], [corrected, other])).toEqual([
    { ...education[0], ...corrected, genderId: 2 },
    education[1],
  ]);
  expect(correctedIn([child, other], education, [{ ...education[0], name: '沈一若' }, education[1]])).toEqual(
    [{ ...child, name: '沈一若' }, other],
  );
  // One child at two stages of its education.
  const stages = [...education, { ...child, genderId: 1, schoolName: '星湾中学' }];
  const after = [{ ...stages[0], ...corrected, genderId: 2 }, ...stages.slice(1)];
  expect(correctedIn(after, stages, after)).toEqual([
    ...after.slice(0, 2),
    { ...stages[2], ...corrected, genderId: 2 },
  ]);
  for (const changed of [[other], [{ name: '沈一心', idno: '320500202005141063' }, other]])
    expect(correctedIn(education, [child, other], changed)).toEqual(education);
});

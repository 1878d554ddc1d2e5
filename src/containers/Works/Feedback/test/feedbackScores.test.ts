import { expect, test } from 'vitest';
import { average, evaluated, givenScores, percentOf, totalText } from '../feedbackScores';

const mission = {
  head: { id: '1', fullMarksPoint: 10 },
  indexs: [
    { indexId: '10', indexName: '沟通', weight: 0.2 },
    { indexId: '9', indexName: '专业', weight: 0.5 },
    { indexId: '2', indexName: '协作', weight: 0.3 },
  ],
};

test('given scores stand in the order of their criteria, under the total that the service keeps', () => {
  const feedbacks = [
    { indexId: 10, points: 10 },
    { indexId: '2', points: 6 },
    { indexId: '9', points: 8 },
  ];
  const given = givenScores(mission, '7', { lines: [{ id: 7, feedbacks, feedbackPoints: 7.5 }] });
  expect(given.rows.map(({ indexName, points }) => `${indexName} ${points}`)).toEqual([
    '协作 6',
    '专业 8',
    '沟通 10',
  ]);
  expect(given.sumPoints).toBe(7.5);
  expect(totalText(average(given.rows))).toBe('7.8');
});

test('a total is rounded alike, be it added up here or told by the service', () => {
  const scores = [8, 9].map((points) => ({ indexId: '1', evaluateLineId: 'L', points }));
  const added = average([
    { ...scores[0], weight: 0.65 },
    { ...scores[1], weight: 0.35 },
  ]);
  expect([added, 8.35, 8.45, 0].map(totalText)).toEqual(['8.4', '8.4', '8.5', '0.0']);
});

test('a colleague without scores has 0 in every criterion', () => {
  const { rows, sumPoints } = givenScores(mission, 'L', { lines: [{ id: 'L', feedbacks: [] }] });
  expect(rows.map(({ points }) => points)).toEqual([0, 0, 0]);
  expect(sumPoints).toBe(0);
});

test('a weight is told in whole percents where it has them', () => {
  const percent = (weight: number) => percentOf({ indexId: '1', evaluateLineId: 'L', points: 0, weight });
  expect([0.07, 0.3, 0.125].map(percent)).toEqual(['7%', '30%', '12.5%']);
});

test('whom an evaluation is about is known whatever form the ids have', () => {
  const lines = [{ id: 7, toEnoId: 501, feedbackComment: '细心' }];
  const tos = [{ enoId: '501', fullName: '沈子轩' }];
  expect(evaluated({ ...mission, lines, tos }, '7')).toEqual({ fullName: '沈子轩', comment: '细心' });
});

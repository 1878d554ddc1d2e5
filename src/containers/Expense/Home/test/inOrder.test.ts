import { expect, test } from 'vitest';
import { inOrder } from '../inOrder';

test('what waits for a decision stands last, and drafts are no submitted reports', () => {
  const submitted = ['1', '3', '4', '9', '2', '0', '7'].map((statusId, day) => ({
    head: { statusId, submitTime: `2024-05-0${day + 1} 09:00:00` },
  }));
  expect(inOrder(submitted).map(({ head }) => head?.statusId)).toEqual(['3', '9', '4', '1', '2']);
});

import { expect, test } from 'vitest';
import { hideIdentityCard, hideMiddle, hideName, hideRest } from '../masks';

test('people see enough of their own records to know them, and no more', () => {
  expect(hideName('欧阳海')).toBe('**海');
  expect(hideName('王𬴊')).toBe('*𬴊');
  expect(hideRest('星湖街17号')).toBe('星*****');
  expect(hideMiddle('wx1')).toBe('w**1');
  for (const hide of [hideName, hideRest, hideMiddle]) expect(hide(null) ?? '').toBe('');
});

test('the number of an identity card is hidden however its type is written, a passport is shown', () => {
  const number = '32050019900307123X';
  for (const idTypeId of [1, '1']) expect(hideIdentityCard(number, { idTypeId })).toBe('**************123X');
  expect(hideIdentityCard('E12345678', { idTypeId: '2' })).toBe('E12345678');
});

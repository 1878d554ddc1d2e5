import { expect, test } from 'vitest';
import { decrypt } from '../lib/decrypt';

const KEY = '000102030405060708090a0b0c0d0e0f';

test.each([
  ['secret 密码', '3DZFt1xvcAGu1v+7xfYbAg=='],
  ['sixteen letters!', 'c1utfD1r0SVKznSuLBad1pVPZPLk6G6e7oLSAhZoSJk='],
])('a text that another program encrypted reads "%s"', (text, ciphertext) => {
  expect(decrypt(KEY, ciphertext)).toBe(text);
});

test('without a key or a text there is nothing to read', () => {
  expect([decrypt(1, 'x'), decrypt(KEY, undefined)]).toEqual(['', '']);
});

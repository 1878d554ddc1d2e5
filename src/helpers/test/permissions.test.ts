import { expect, test } from 'vitest';
import { checkPermissions, checkPermissionsV2 } from '../permissions';

const ALL = { canInsert: 1, canUpdate: 1, canChange: 1, canSeal: 1, canDelete: 1 };
const GRANT = { uiId: 'Person', canInsert: 1, canDelete: 0 };

test.each([
  ['no unit named', { grantUis: [] }, undefined, ALL],
  ['the administrator', { code: 'ADMIN' }, 'Person', ALL],
  ['no administrator', { code: 'admin' }, 'Person', undefined],
  ['one grant for everything', { grantUis: [{ uiId: '' }] }, 'Person', ALL],
  ['one of two grants without a unit', { grantUis: [{}, { uiId: 'Org' }] }, 'Person', undefined],
  ['a grant for the unit', { grantUis: [{}, GRANT] }, 'Person', GRANT],
  ['no role', undefined, 'Person', undefined],
])('rights of a role: %s', (_, role, uiId, granted) => {
  expect(checkPermissions(role, uiId)).toEqual(granted);
  expect(checkPermissionsV2({ role }, uiId)).toEqual(
    granted
      ? { authorized: true, ...granted }
      : { authorized: false, reasonType: 'Role', reason: '当前角色无此权限' },
  );
});

test('without a session nothing is refused', () => {
  expect(checkPermissionsV2(undefined, 'Person')).toEqual({ authorized: true, ...ALL });
});

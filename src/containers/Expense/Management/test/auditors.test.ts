import { expect, test } from 'vitest';
import { hasAuditors, namedAuditors } from '../auditors';

const objects = [{ objectId: 7, objectName: '林知夏' }];

test.each([
  { listSourceId: '1', objects, isSettled: true, named: 1 },
  { listSourceId: '12', objects: [], isSettled: false, named: 0 },
  // A role has whoever holds it, and may be kept with names that no longer count.
  { listSourceId: '21', objects, isSettled: true, named: 0 },
  { listSourceId: '5', objects, isSettled: false, named: 0 },
  { listSourceId: undefined, objects: undefined, isSettled: false, named: 0 },
])('auditors from the source $listSourceId with $objects.length names', ({ isSettled, named, ...list }) => {
  expect(hasAuditors(list)).toBe(isSettled);
  expect(namedAuditors(list)).toHaveLength(named);
});

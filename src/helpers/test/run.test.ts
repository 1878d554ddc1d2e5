import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { beforeEach, expect, test, vi } from 'vitest';
import { fakeService } from '../../../packages/test/fakeService';
import { modelsOfScreens } from '../../root/modelsOfScreens';
import { addModels, dispatch, inSession, perSession, run } from '../store';

addModels(modelsOfScreens);
const service = fakeService();
const begin = (sessionId: string | null, roleId = 'r1') =>
  dispatch(basic.userUpdateState({ sessionId, session: sessionId ? { cid: 'c1', roleId } : null }));

beforeEach(() => {
  begin('s1');
  service.posts = [];
});

const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

test.each([
  { meanwhile: 'nothing', change: () => {}, goesOn: true },
  { meanwhile: 'the next person signs in', change: () => begin('s2'), goesOn: false },
  { meanwhile: 'the person takes another role', change: () => begin('s1', 'r2'), goesOn: false },
  { meanwhile: 'the session ends', change: () => begin(null), goesOn: false },
])('when $meanwhile, what waited goes on: $goesOn', async ({ change, goesOn }) => {
  const next = vi.fn();
  service.reply = async () => {
    change();
    return { code: '2000', data: [] };
  };
  void inSession(settled()).then(next);
  void run(hr.gradeList()).then(next);
  await settled();
  await settled();
  expect(next).toHaveBeenCalledTimes(goesOn ? 2 : 0);
});

test('who learns that the session has ended is told, and then nothing runs that needs one', async () => {
  service.reply = { code: '4000', description: 'gone', data: null };
  expect(await run(hr.gradeList())).toMatchObject({ code: '4000' });
  void run(hr.gradeList());
  await settled();
  expect(service.posts).toHaveLength(1);
});

test('who asks for the session is told, though it names another role by now', async () => {
  service.reply = { code: '2000', data: { cid: 'c1', roleId: 'r2' } };
  expect(await run(basic.userGetSession())).toMatchObject({ code: '2000' });
});

test('what a former company or role has left waiting holds up nobody', () => {
  const queue = perSession(() => ({}));
  const former = queue();
  expect(queue()).toBe(former);
  begin('s1', 'r2');
  expect(queue()).not.toBe(former);
  // Nor who comes back, though nobody has asked for one meanwhile.
  const other = queue();
  begin('s1', 'r1');
  begin('s1', 'r2');
  expect(queue()).not.toBe(other);
});

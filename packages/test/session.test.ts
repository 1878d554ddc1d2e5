import * as basic from '@vorund/korvo-basic-model';
import * as exp from '@vorund/korvo-exp-model';
import * as hr from '@vorund/korvo-hr-model';
import * as payroll from '@vorund/korvo-payroll-model';
import * as time from '@vorund/korvo-time-model';
import { type AnyModel, createStore, defineModel, type Store, words } from '@vorund/korvo-util';
import { beforeEach, expect, test } from 'vitest';
import { fakeService } from './fakeService';

/** The application brings these along. */
const others = ['app', 'update'].map((name) => defineModel(name, undefined, { state: {}, effects: {} }));
const models = [
  ...[basic, hr, exp, payroll, time].flatMap((index) => Object.values<AnyModel>(index)),
  ...others,
];
const service = fakeService();

let store: Store;
const keepers = () =>
  Object.entries<{ mark?: true }>(store.getState()).flatMap(([namespace, { mark }]) =>
    mark ? namespace : [],
  );

beforeEach(() => {
  store = createStore(models);
  const session = { cid: 'c1', roleId: 'r1' };
  store.dispatch({ type: 'user/updateState', payload: { sessionId: 's1', session } });
  for (const namespace in store.getState()) {
    store.dispatch({ type: `${namespace}/updateState`, payload: { mark: true } });
  }
  // A second model of a name would be left out.
  expect(keepers()).toHaveLength(models.length);
});

test('an invalid session empties the models of its list, and no other', async () => {
  service.reply = { code: '4000', description: 'gone', data: null };
  await store.dispatch({ type: 'oss/fileDelete', payload: { sessionId: 's1' } });
  // A new model goes into that list, or into this one of those that keep their state until the next session.
  expect(keepers().sort()).toEqual(
    words(`
      update content delegation eventToHandle formula oss tiki
      c2b hrObject imail myPerson myWork profile profileType remind
      payAdvanceBatch payInbox payProc payrollReportQ payrollReportY taxZxfjkc
      myTime myTimeAsk timeAsk timeAuto timeCalendar timeEno timeEvent timeManageReport timePeriodType
      timeReport timeSchedule timeSettle timeSetup timeShift timeTcdRestrict timeWorkGroup
    `).sort(),
  );
});

test.each([
  { sessionId: 's2' },
  { session: { cid: 'c2', roleId: 'r1' } },
  { session: { cid: 'c1', roleId: 'r2' } },
])('with %j, nothing of the former person, company or role is left', (payload) => {
  store.dispatch({ type: 'user/updateState', payload });
  expect(keepers().sort()).toEqual(['app', 'im', 'router', 'update', 'user']);
});

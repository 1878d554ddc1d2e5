/*
 * Deletes a job through the fake service and checks the list as the callback finds it, which
 * proves that the rows are gone before the caller is told.
 */
import { createActions, createStore } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { job } from '../lib/job';

const service = fakeService();
const actions = createActions({ job });

// Both rows of job 1 go from [1, 2, 1], and a null list becomes [].
test.each([
  { name: 'leaves the list', code: '2000', before: [1, 2, 1], after: [2] },
  { name: 'leaves a list that is not there', code: '2000', before: null, after: [] },
  { name: 'stays when the service refuses', code: '3001', before: [1, 2], after: [1, 2] },
])('a deleted job $name', async ({ code, before, after }) => {
  service.reply = { code, data: null };
  // The row id differs from jobId, so matching by the wrong one would fail.
  const rows = (ids: number[] | null) => ids?.map((jobId) => ({ id: `version of ${jobId}`, jobId })) ?? null;
  const store = createStore([job], { job: { jobList: rows(before) } });
  let seen: unknown;
  const look = () => {
    seen = store.getState().job.jobList;
  };
  await store.dispatch(actions.jobDelete({ sessionId: 's', jobId: 1, onSuccess: look, onError: look }));
  expect(seen).toEqual(rows(after));
});

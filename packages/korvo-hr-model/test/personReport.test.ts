/*
 * Checks that adding a report segment sends it as a table name with a list of field values.
 */
import { createActions, createStore } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { personReport } from '../lib/personReport';

test('a report segment is kept as a row of its code table', async () => {
  const service = fakeService();
  const actions = createActions({ personReport });
  const store = createStore([personReport]);
  await store.dispatch(
    actions.personReportSegmentAdd({
      sessionId: 's',
      segment: { max: 30, name: '青年', type: 'age', id: 7 },
    }),
  );
  // The fields come in a fixed order. `min` is listed although the segment has none, so it carries
  // no value, and the segment's id is not sent.
  expect(service.posts[0].body).toEqual({
    sessionId: 's',
    tableName: 'code_report_segment',
    values: [
      { fieldName: 'type', value: 'age' },
      { fieldName: 'name', value: '青年' },
      { fieldName: 'min' },
      { fieldName: 'max', value: 30 },
    ],
  });
});

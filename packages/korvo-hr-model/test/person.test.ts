/*
 * Checks the effect that reads pictures for several types, one request per type, and stores the
 * lists that could be read. Unlike an all-or-nothing batch, a failed type does not stop the
 * others. The test follows each case through the requests, the single callback, the state during
 * that callback and the state at the end.
 */
import { createActions, createStore, type Envelope, type Json } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { person } from '../lib/person';

const service = fakeService();
const actions = createActions({ person });

/**
 * The description carries the type, so the test can tell which refusal was passed on.
 */
const refusal = (pictureTypeId: number) => ({ code: '3001', description: `no ${pictureTypeId}`, data: null });
const unreachable = { code: '-1000', description: '网络异常，请检查服务器', data: null };

// `left` lists the types whose pictures are stored, and `told` is the failure reported, which is
// the last one: with 1 and 10 both refused it is that of 10, and with 1 refused and 20 unreachable
// it is the network error.
test.each([
  { name: 'all types', types: [10, 1], left: [10, 1] },
  { name: 'no type at all', types: [], left: [] },
  { name: 'one refused', types: [1, 10, 20], refused: [10], left: [1, 20], told: refusal(10) },
  { name: 'all refused', types: [1, 10], refused: [1, 10], left: [], told: refusal(10) },
  {
    name: 'the last unreachable',
    types: [1, 10, 20],
    refused: [1],
    broken: 20,
    left: [10],
    told: unreachable,
  },
])('pictures of several types, $name', async ({ types, refused = [] as number[], broken, left, told }) => {
  // Both contexts must behave alike except for the request: 'self' has its own path and sends no
  // pid.
  for (const context of ['self', 'manage']) {
    service.posts = [];
    service.reply = ({ pictureTypeId }) => {
      if (pictureTypeId === broken) throw new Error('Failed to fetch');
      return refused.includes(pictureTypeId)
        ? refusal(pictureTypeId)
        : { code: '2000', data: [{ id: `picture of ${pictureTypeId}` }] };
    };
    const store = createStore([person]);
    const calls: [string, Envelope][] = [];
    let during: Json;
    const note = (name: string) => (answer: Envelope) => {
      calls.push([name, answer]);
      // The callback runs before the results are stored, so it sees the flag still up and an empty
      // result set.
      during = store.getState().person;
    };
    await store.dispatch(
      actions.personPictureListBatchGet({
        sessionId: 's',
        pid: 'p',
        effectDate: 'today',
        pictureTypeIds: types,
        context,
        onSuccess: note('success'),
        onError: note('error'),
      }),
    );

    const own = { sessionId: 's', effectDate: 'today' };
    expect(service.posts).toEqual(
      types.map((pictureTypeId) =>
        context === 'self'
          ? { path: '/myPerson/pictureListGet', body: { ...own, pictureTypeId } }
          : { path: '/person/pictureListGet', body: { ...own, pid: 'p', pictureTypeId } },
      ),
    );
    const data = left.map((pictureTypeId) => ({
      pictureTypeId,
      pictureList: [{ id: `picture of ${pictureTypeId}` }],
    }));
    // One callback for the whole batch, whatever the number of failures.
    expect(calls).toEqual([told ? ['error', told] : ['success', { code: '2000', description: null, data }]]);
    expect(during).toMatchObject({
      loadingPersonPictureListBatch: true,
      personPictureListBatchGetResultSet: [],
    });
    expect(store.getState().person).toMatchObject({
      loadingPersonPictureListBatch: false,
      personPictureListBatchGetResultSet: data,
    });
  }
});

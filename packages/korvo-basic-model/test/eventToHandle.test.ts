import { createActions, createStore } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { eventToHandle } from '../lib/eventToHandle';

const service = fakeService();
const actions = createActions({ eventToHandle });

test.each([
  ['JOIN', '/sys/companyUserApplicationAccept'],
  ['PERSON', '/person/selfEntryAccept'],
  ['ZXFJKC', '/taxZxfjkc/selfEntryAccept'],
  ['join', null],
  [undefined, null],
])('an event of type %s is accepted at %s', async (eventType, path) => {
  service.posts = [];
  let told = 0;
  const count = () => told++;
  await createStore([eventToHandle]).dispatch(
    actions.eventToHandleAccept({
      sessionId: 's',
      eventType,
      eventId: 'e',
      onSuccess: count,
      onError: count,
    }),
  );
  expect(service.posts).toEqual(path ? [{ path, body: { sessionId: 's', eventId: 'e' } }] : []);
  expect(told).toBe(path ? 1 : 0);
});

import { createActions, createStore, type Envelope } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { oss } from '../lib/oss';

const service = fakeService();
const actions = createActions({ oss });
const file = { uri: 'file:///a.png', type: 'image/png', name: 'a.png' };

test.each([
  {
    name: 'texts alone',
    args: { sessionId: 's', cid: 7, isPublicRead: '1' },
    parts: { sessionId: 's', isPublicRead: '0', isMd5: '0' },
  },
  {
    name: 'every part, in order',
    args: {
      converterKey: 'k',
      expireTimeunit: 'DAYS',
      expireDelay: '1',
      isMd5: 1,
      isPublicRead: 1,
      dir: 'd',
      cid: 'c',
      filename: 'n',
      sessionId: 's',
    },
    parts: {
      sessionId: 's',
      filename: 'n',
      cid: 'c',
      dir: 'd',
      isPublicRead: '1',
      isMd5: '1',
      expireDelay: '1',
      expireTimeunit: 'DAYS',
      converterKey: 'k',
    },
  },
])('a file travels as a form with $name', async ({ args, parts }) => {
  service.posts = [];
  service.reply = { code: '2000', data: { id: 'stored' } };
  let stored: unknown;
  const onSuccess = ({ data }: Envelope) => {
    stored = data;
  };
  await createStore([oss]).dispatch(actions.ossFileUpload({ ...args, file, onSuccess }));

  const [{ path, body }] = service.posts;
  expect(path).toBe('/file/upload');
  const [[first], ...texts] = [...(body as FormData)];
  expect(first).toBe('file');
  expect(texts).toEqual(Object.entries(parts));
  expect(stored).toEqual({ id: 'stored' });
});

test('an upload that the service breaks off tells the status', async () => {
  service.reply = new Response('', { status: 500 });
  let told: Envelope | undefined;
  const onError = (answer: Envelope) => {
    told = answer;
  };
  await createStore([oss]).dispatch(actions.ossFileUpload({ sessionId: 's', file, onError }));
  expect(told).toEqual({ code: 500, description: '服务器发生错误，请检查服务器。', data: null });
});

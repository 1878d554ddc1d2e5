import { basicApi } from '@vorund/korvo-ws-api';
import { afterEach, expect, test, vi } from 'vitest';
import { mediaUpload } from '../mediaUpload';

const SAVED = { id: 'f1', path: '/a' };
const fileIn = (members: string) =>
  `<fileList><file>${members}</file><file><path>/b</path></file></fileList>`;

/** Plays the media service and the one that records files. Gives what each of them received. */
function play(reply: string, code = '2000') {
  const received: { form?: FormData; files?: object[] } = {};
  const realFetch = fetch;
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    if (url.startsWith('data:')) return realFetch(url);
    if (url.endsWith('/feldarMedia/uploadFiles.htm')) {
      received.form = init?.body as FormData;
      return new Response(reply);
    }
    received.files = JSON.parse(String(init?.body)).files;
    return Response.json({ code, description: '', data: [SAVED] });
  });
  return received;
}

const upload = (name?: string) =>
  mediaUpload({ sessionId: 's', uri: 'data:text/plain,hello', type: 'text/plain', name });

basicApi.setHost('https://services.example');
afterEach(() => vi.unstubAllGlobals());

test.each([
  ['first file alone', '<path>/a</path><srcName>a.txt</srcName><size>5</size>', '/a', 'a.txt', '5'],
  ['file that nothing is told of', '', null, null, 0],
])('a %s is recorded', async (_, members, path, name, size) => {
  const received = play(fileIn(members));
  expect(await upload('a.txt')).toEqual(SAVED);
  expect([...(received.form?.keys() ?? [])]).toEqual(['file']);
  expect(received.files).toEqual([{ path, name, size, operation: 'ADD' }]);
});

test('a file without a name gets one of its own', async () => {
  const received = play(fileIn(''));
  await upload();
  const sent = received.form?.get('file') as File | undefined;
  expect(sent?.name).toMatch(/^[\da-f]{8}-[\da-f-]{27}$/);
});

test('what is no XML is not recorded, and a refusal gives no record', async () => {
  const received = play('<fileList><file>');
  expect(await upload()).toBeUndefined();
  expect(received.files).toBeUndefined();
  play(fileIn(''), '5001');
  expect(await upload()).toBeUndefined();
});

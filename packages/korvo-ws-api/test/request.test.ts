import { beforeEach, expect, test, vi } from 'vitest';
import { logRecords, request } from '../lib';
import { repeatReadings } from '../lib/utils/request';

const URL = 'http://service/user/get';
const PREFIX = '[@vorund/korvo-ws-api/lib/utils/request]';
const fetched = vi.fn();
let lines: string[];

beforeEach(() => {
  lines = [];
  for (const output of ['log', 'error'] as const) {
    vi.spyOn(console, output).mockImplementation((line) => {
      lines.push(`${output} ${line.replace(/uid:[\da-f-]{36}/, 'uid:ID')}`);
    });
  }
  vi.stubGlobal('fetch', fetched.mockReset());
});

const answers = (body: unknown, init?: ResponseInit) =>
  fetched.mockResolvedValue(new Response(typeof body === 'string' ? body : JSON.stringify(body), init));

const streamed = {
  headers: { 'content-type': 'application/stream+json;charset=UTF-8', 'korvo-data-type': 'array' },
};

test('a call posts its body as JSON, and gives the envelope as it comes', async () => {
  const envelope = { code: '3001', description: 'no', data: { id: 1 } };
  answers(envelope, { status: 201 });
  expect(await request(URL, { sessionId: 's1', name: null, left: undefined })).toEqual(envelope);
  answers(envelope);
  await request(URL);
  const init = {
    method: 'POST',
    headers: { 'Content-Type': 'application/json; charset=utf-8' },
    signal: expect.any(AbortSignal),
  };
  expect(fetched.mock.calls).toEqual([
    [URL, { ...init, body: '{"sessionId":"s1","name":null}' }],
    [URL, { ...init, body: '{}' }],
  ]);
});

test.each([
  [404, '发出的请求针对的是不存在的记录，服务器没有进行操作。'],
  [503, '服务不可用，服务器暂时过载或维护。'],
  [418, "I'm a teapot"],
])('status %i fails with its message', async (status, message) => {
  answers('<html>', { status, statusText: "I'm a teapot" });
  await expect(request(URL)).rejects.toMatchObject({ message, code: status });
  expect(lines[1]).toBe(`error ${PREFIX}[RES uid:ID status:${status} Error: ${message}]`);
});

test('however a platform words it, a request without an answer fails alike', async () => {
  fetched.mockRejectedValue(new TypeError('Network request failed'));
  await expect(request(URL)).rejects.toThrow('Failed to fetch');
  expect(lines[1]).toBe(`error ${PREFIX}[RES uid:ID status:null Error: Failed to fetch]`);
});

test.each([
  ['myTime/contextGet', 2],
  ['myTime/punch', 1],
  ['plfuser/mobileVerificationInfoGet', 1],
])('where the connection of a phone has died, %s is sent %i times', async (operation, times) => {
  repeatReadings();
  answers({ code: '2000' });
  fetched.mockRejectedValueOnce(new TypeError('Network request failed'));
  await request(`http://service/${operation}`).catch(() => {});
  expect(fetched).toHaveBeenCalledTimes(times);
});

test('a request whose answer is lost ends after a minute, and one that reckons for a company gets longer', async () => {
  vi.useFakeTimers();
  fetched.mockReturnValue(new Promise(() => {}));
  const ended = vi.fn();
  request(URL).catch((error) => ended(error.message));
  for (const task of ['payrollReportM/calulate', 'paySheetCache/open'])
    request(`http://service/${task}`).catch(() => ended('too early'));
  await vi.advanceTimersByTimeAsync(61_000);
  expect(ended.mock.calls).toEqual([['Failed to fetch']]);
  vi.useRealTimers();
});

test('an answer that came while the person was elsewhere counts, however late they return', async () => {
  vi.useFakeTimers();
  const response = new Response();
  response.text = () => new Promise((resolve) => setTimeout(resolve, 90_000, '{"code":"2000"}'));
  fetched.mockResolvedValue(response);
  const answer = request(URL);
  await vi.advanceTimersByTimeAsync(90_000);
  expect(await answer).toEqual({ code: '2000' });
  vi.useRealTimers();
});

test('the log shows no credential and no file, at any depth', async () => {
  answers({ code: '2000', data: { users: [{ jidPassword: 'SECRET', name: '李雷' }] } });
  await request(URL, { sessionId: 'SECRET', loginInfo: { deviceToken: 'SECRET', terminal: 'IPHONE' } });
  answers({ code: '2000', data: 'SECRET' });
  await request(URL, {
    mobile: '138',
    VerificationCode: 'SECRET',
    photo: { uri: 'data:image/png;base64,SECRET' },
  });
  expect(lines).toEqual([
    `log ${PREFIX}[REQ uid:ID POST ${URL} {"sessionId":"***","loginInfo":{"deviceToken":"***","terminal":"IPHONE"}}]`,
    `log ${PREFIX}[RES uid:ID POST ${URL} status:200 {"code":"2000","data":{"users":[{"jidPassword":"***","name":"李雷"}]}}]`,
    `log ${PREFIX}[REQ uid:ID POST ${URL} {"mobile":"138","VerificationCode":"***","photo":{"uri":"***"}}]`,
    `log ${PREFIX}[RES uid:ID POST ${URL} status:200 {"code":"2000","data":"***"}]`,
  ]);
});

test('without records, the log tells the operation and its outcome alone', async () => {
  logRecords(false);
  answers({ code: '2000', description: null, data: [{ idno: '340900198509211614' }] });
  await request(URL, { sessionId: 's1', person: { idno: '340900198509211614' } });
  logRecords(true);
  expect(lines).toEqual([
    `log ${PREFIX}[REQ uid:ID POST ${URL} {"sessionId":"***","person":"***"}]`,
    `log ${PREFIX}[RES uid:ID POST ${URL} status:200 {"code":"2000","description":null,"data":"***"}]`,
  ]);
});

test.each([
  { holds: 'nothing', text: '', data: [] },
  {
    holds: 'objects on lines of their own',
    text: '{"data":1}\r\n{"data":{"id":2}}\r\n',
    data: [1, { id: 2 }],
  },
  {
    holds: 'codes of success in other words',
    text: '{"code":"2000"}{"code":2000,"data":1}{"code":null,"data":2}',
    data: [null, 1, 2],
  },
  { holds: 'braces inside texts', text: '{"data":"{"}{"data":"}}"}{"data":"\\"{"}', data: ['{', '}}', '"{'] },
])('a streamed list that holds $holds becomes one envelope', async ({ text, data }) => {
  answers(text, streamed);
  expect(await request(URL)).toEqual({ code: '2000', data });
});

test('a browser reads a streamed list though it may not see what the service calls it', async () => {
  const response = new Response('{"data":1}{"data":2}', {
    headers: { 'content-type': 'application/stream+json' },
  });
  fetched.mockResolvedValue(Object.defineProperty(response, 'type', { value: 'cors' }));
  expect(await request(URL)).toEqual({ code: '2000', data: [1, 2] });
});

test('a failure in a streamed list is the answer', async () => {
  const failure = { code: '4000', description: 'gone' };
  answers(`{"data":1}${JSON.stringify(failure)}{"data":2}`, streamed);
  expect(await request(URL)).toEqual(failure);
});

test('a streamed list that breaks off between two objects is no shorter list', async () => {
  const body = new ReadableStream({
    pull(controller) {
      controller.enqueue(new TextEncoder().encode('{"data":1}'));
      controller.error(new Error('Software caused connection abort'));
    },
  });
  fetched.mockResolvedValue(new Response(body, streamed));
  await expect(request(URL)).rejects.toThrow('Failed to fetch');
});

test.each([
  { what: 'a streamed list that breaks off', text: '{"data":1}{"data":{', init: streamed },
  { what: 'several objects that are not announced as a list', text: '{"data":1}{"data":2}', init: {} },
])('$what is a failure', async ({ text, init }) => {
  answers(text, init);
  await expect(request(URL)).rejects.toThrow(SyntaxError);
  expect(lines[1]).toMatch(/^error .*status:null SyntaxError/);
});

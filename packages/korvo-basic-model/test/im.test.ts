import { readFileSync } from 'node:fs';
import { file } from '@vorund/korvo-sqlite/lib/file';
import type { Json } from '@vorund/korvo-util';
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { temporaryFile } from '../../test/temporaryFile';
import { setServerTime } from '../lib/im/clock';
import { BEN, COMPANY, chatDevice, EVENTS, ME, session, settle } from './chatDevice';

const service = fakeService();

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  service.reply = { code: '2000', data: session };
});
afterEach(() => vi.useRealTimers());

async function pass(seconds: number) {
  vi.advanceTimersByTime(seconds * 1000);
  await settle();
}

let count = 0;
const from = (jid: string, content: string, id = `message-${count++}`) =>
  `<message id="${id}" type="chat" from="${jid}/phone" to="${ME}"><body>${content}</body>
    <company_jid>${COMPANY}</company_jid></message>`;

const notice = (event: string, content = '') =>
  `<message id="notice-${count++}" type="headline" from="${COMPANY}" to="${ME}">
    <event xmlns="${EVENTS}/protocol/${event}"><subject>${event}</subject>${content}</event></message>`;

const archive = (...entries: string[]) =>
  `<iq to="${ME}/phone"><chat start="2020-01-02T10:00:00Z">${entries.join('')}</chat></iq>`;

test('what is written without a connection waits, even for the next start, and goes out once and in order', async () => {
  const path = temporaryFile();
  const before = chatDevice(file(path));
  await before.connect();
  await before.accept();
  await before.say('one');
  expect(before.line().said).toEqual(['one']);
  before.line().onReceipt(before.line().ids[0]);

  await before.drop();
  await before.say('two', 'three');
  const ids = before.state().messages.map(({ messageId }: Json) => messageId);
  expect(before.state().waiting).toEqual(ids.slice(1));

  const after = chatDevice(file(path));
  await after.connect();
  expect(after.state().messages.map(({ body }: Json) => body)).toEqual(['one', 'two', 'three']);
  await after.accept();
  await after.say('four');
  expect(after.line().said).toEqual(['two', 'three', 'four']);
  expect(after.line().ids.slice(0, 2)).toEqual(ids.slice(1));
  expect(after.state().waiting).toEqual([]);
});

test('a message that was under way when the line broke is sent again, unless the archive has it', async () => {
  const device = chatDevice();
  await device.connect();
  await device.accept();
  await device.say('arrived', 'lost');
  const [arrived] = device.line().ids;
  await device.drop();
  await pass(0);
  await device.accept(archive(`<to id="${arrived}" with="${BEN}"><body>arrived</body></to>`));
  expect(device.line().said).toEqual(['lost']);
});

test('a conversation keeps its order when the clock of the phone is wrong', async () => {
  const device = chatDevice();
  onTestFinished(() => setServerTime(Date.now()));
  const inAnHour = new Date(Date.now() + 3_600_000).toISOString();
  const stamped = (id: string, stamp: string) =>
    `<from id="${id}" with="${BEN}"><body>${id}</body><company_jid>${COMPANY}</company_jid><delay stamp="${stamp}"/></from>`;
  await device.connect();
  await device.accept(archive(stamped('in an hour', inAnHour)));
  await device.say('answer');
  const dates = () => device.state().messages.map(({ timestamp }: Json) => Date.parse(timestamp));
  expect(dates()[1]).toBeGreaterThanOrEqual(dates()[0]);

  device.line().tellTime(Date.now() + 7_200_000);
  await settle();
  await device.hear(from(BEN, 'two hours later'));
  expect(dates()[2] - dates()[1]).toBeGreaterThan(3_500_000);
});

test('what cannot be read in the archive hides nothing else', async () => {
  const device = chatDevice();
  await device.connect();
  const entry = (id: string, attributes = '', content = '') =>
    `<from id="${id}" with="${BEN}" ${attributes}><body>${id}</body><company_jid>${COMPANY}</company_jid>${content}</from>`;
  await device.accept(
    archive(
      entry('a'),
      entry('lost', 'secs="1e99"'),
      entry('b', '', '<delay stamp="yesterday"/>'),
      entry('c'),
    ),
  );
  expect(device.state().messages.map(({ body }: Json) => body)).toEqual(['a', 'b', 'c']);
  for (const { timestamp } of device.state().messages) expect(Date.parse(timestamp)).not.toBeNaN();
});

test('where others can read the files, what was said opens with the session only', async () => {
  const path = temporaryFile();
  const device = chatDevice(file(path), true);
  await device.connect();
  await device.accept();
  await device.hear(notice('pay#advice', '<advicePage>{"net":"14237.86"}</advicePage>'));
  await device.say('a secret');
  await settle();
  const kept = readFileSync(path, 'latin1');
  expect(kept).toContain(BEN);
  for (const secret of ['14237.86', 'a secret']) expect(kept).not.toContain(secret);

  const next = chatDevice(file(path), true);
  await next.connect();
  expect(next.state().messages[0].event.advicePage.net).toBe('14237.86');
  expect(next.state().chats[1].message).toBe('a secret');
  await next.accept();
  expect(next.line().said).toEqual(['a secret']);
});

test('a large archive keeps nobody from writing', async () => {
  const device = chatDevice();
  await device.connect();
  device.line().onStatus('CONNECTED');
  await device.say('hello');
  expect(device.line().said).toEqual(['hello']);
  expect(device.state().waiting).toEqual([]);
});

test('a dropped connection opens again at once, then after growing pauses, and at once when the person returns', async () => {
  const device = chatDevice();
  await device.connect();
  for (const pause of [0, 1, 2, 4, 8, 16, 30, 30]) {
    const tries = device.lines.length;
    // A connection that breaks as soon as it stands is no better than none.
    await device.accept();
    await device.drop();
    if (pause) await pass(pause - 0.1);
    expect(device.lines).toHaveLength(tries);
    await pass(0.1);
    expect(device.lines).toHaveLength(tries + 1);
  }
  await device.drop();
  const tries = device.lines.length;
  device.comeBack();
  expect(device.lines).toHaveLength(tries + 1);
  await device.accept();
  device.comeBack();
  expect([device.lines.length, device.line().isChecked]).toEqual([tries + 1, true]);
  await pass(10);
  await device.drop();
  await pass(0);
  expect(device.lines).toHaveLength(tries + 2);
});

test('a first connection that fails is tried again only when the person returns or writes', async () => {
  const device = chatDevice();
  await device.connect();
  await device.drop();
  await pass(600);
  expect(device.lines).toHaveLength(1);
  device.comeBack();
  expect(device.lines).toHaveLength(2);
  await device.drop();
  await device.say('anybody there?');
  expect(device.lines).toHaveLength(3);
});

test('a service that did not say who the person is, is asked again, and what was written goes out', async () => {
  service.reply = new TypeError('Failed to fetch');
  const device = chatDevice();
  await device.connect();
  device.comeBack();
  await settle();
  expect(device.lines).toHaveLength(0);
  service.reply = { code: '2000', data: session };
  await device.say('anybody there?');
  await device.accept();
  expect(device.line().said).toEqual(['anybody there?']);
});

test.each<[string, (device: ReturnType<typeof chatDevice>) => unknown]>([
  ['signs out', ({ dispatch, actions }) => dispatch(actions.userLogout({ sessionId: 's' }))],
  ['has no valid session any more', ({ dispatch }) => dispatch({ type: 'user/clear' })],
  ['signs in anew', ({ dispatch, actions }) => dispatch(actions.userUpdateState({ sessionId: 'other' }))],
])('the connection ends for good when the person %s', async (_, end) => {
  const device = chatDevice();
  await device.connect();
  await device.accept();
  await end(device);
  await pass(60);
  device.comeBack();
  expect(device.lines.map(({ isClosed }) => isClosed)).toEqual([true]);
});

test('there is one connection at most, however often one is asked for', async () => {
  const device = chatDevice();
  await device.connect();
  await device.accept();
  void device.connect();
  await device.connect();
  await device.accept();
  expect(device.lines.map(({ isClosed }) => isClosed)).toEqual([true, false]);
  expect(device.state().xmppConnStatus).toBe('CONNECTED');
});

test.each([
  ['refuses to show the archive', undefined, 0],
  ['has an empty archive', archive(), 0],
  ['tells nothing at all', null, 10],
])('the person is available also when the server %s', async (_, answer, seconds) => {
  const device = chatDevice();
  await device.connect();
  device.line().onStatus('CONNECTED');
  if (answer !== null) device.line().tell(answer);
  await pass(seconds);
  expect(device.line().isAvailable).toBe(true);
});

test('unread messages are counted by conversation, and an open conversation has none', async () => {
  const path = temporaryFile();
  const device = chatDevice(file(path));
  await device.connect();
  await device.accept(
    archive(
      `<from id="a" secs="1" with="${BEN}"><body>a</body><company_jid>${COMPANY}</company_jid></from>`,
      `<to id="b" secs="2" with="${BEN}"><body>b</body><company_jid>${COMPANY}</company_jid></to>`,
    ),
  );
  const kinds = ['af#afnotify', 'pay#advice', 'remind#auto', 'ask#selfEntryAsk', 'imail#imailnotify'];
  await device.hear(from(BEN, 'c', 'c'), from(BEN, 'c again', 'c'), ...kinds.map((kind) => notice(kind)));
  const counts = [
    ['chat', 2],
    ['af-notify', 1],
    ['pay-advice', 1],
    ['notify', 2],
    ['imail-notify', 1],
  ];
  expect(device.unread()).toEqual(counts);

  const [chat, , , notices] = device.state().chats;
  for (const opened of [chat, notices]) await device.dispatch(device.actions.imFocusChat({ chat: opened }));
  const toThisDevice = from(BEN, 'd').replace(`to="${ME}"`, `to="${ME}/phone"`);
  await device.hear(notice('remind#auto'), toThisDevice);
  const then = [['chat', 1], ...counts.slice(1, 3), ['notify', 0], counts[4]];
  expect(device.unread()).toEqual(then);

  const next = chatDevice(file(path));
  await next.connect();
  expect(next.unread()).toEqual(then);
  expect(next.state().chats[0].message).toBe('d');
  expect(next.state().messages[3].event.subject).toBe('af#afnotify');
});

const hello = archive(
  `<from id="a" secs="1" with="${BEN}"><body>a</body><company_jid>${COMPANY}</company_jid></from>`,
);
const repeat = (device: ReturnType<typeof chatDevice>) => device.accept(hello);
const read: typeof repeat = ({ dispatch, actions }) =>
  dispatch(
    actions.imFocusChat({ chat: { myJid: ME, companyJid: COMPANY, type: 'chat', withJid: BEN } as Json }),
  );

test.each([
  ['before the launch', [read], [repeat]],
  ['once the archive has come', [], [repeat, read]],
  ['before anything has come', [], [read]],
])('what is read %s stays so while a slow database is being read', async (_, before, meanwhile) => {
  const open = file(temporaryFile());
  const earlier = chatDevice(open);
  await earlier.connect();
  for (const step of [repeat, ...before]) await step(earlier);

  let go = () => {};
  const isRead = new Promise<void>((resolve) => {
    go = resolve;
  });
  const device = chatDevice(async () => {
    const storage = await open();
    const query: typeof storage.query = async (asked) => {
      const rows = await storage.query(asked);
      if (asked.sql.includes('FROM Tb_Message')) await isRead;
      return rows;
    };
    return { ...storage, query };
  });
  const connected = device.connect();
  await settle();
  await pass(3);
  await connected;
  for (const step of meanwhile) await step(device);
  go();
  await settle();
  expect(device.unread()).toEqual([['chat', 0]]);
});

test('a notice counts only when the own company sends it', async () => {
  const device = chatDevice();
  await device.connect();
  await device.accept();
  const page = notice('pay#advice', '<advicePage>{"net":"1"}</advicePage>');
  await device.hear(
    page.replace(COMPANY, `${BEN}/phone`),
    page.replace('headline', 'chat').replace(COMPANY, BEN),
  );
  expect(device.state()).toMatchObject({ chats: [], messages: [] });
  await device.hear(notice('pay#advice'));
  expect(device.unread()).toEqual([['pay-advice', 1]]);
});

test.each([
  ['a changed session', 'auth#sessionreload', '', '/plfuser/getSession'],
  ['the end of a session on this device', 'auth#sessionclose', 'mine', '/plfuser/autoLogin'],
  ['the end of a session on another device', 'auth#sessionclose', 'other', undefined],
])('%s is acted on and not kept', async (_, event, deviceCode, path) => {
  service.stored.set('deviceCode', 'mine');
  const device = chatDevice();
  await device.connect();
  await device.accept();
  service.posts = [];
  await device.hear(notice(event, `<deviceCode>${deviceCode}</deviceCode>`));
  expect(service.posts[0]?.path).toBe(path);
  expect(device.state().messages).toEqual([]);
});

test('a session is read once when it is said to have changed many times in one go, and by who was away', async () => {
  const device = chatDevice();
  await device.connect();
  await device.accept();
  service.posts = [];
  await device.hear(notice('auth#sessionreload'), notice('auth#sessionreload'));
  expect(service.posts).toHaveLength(1);
  await device.drop();
  await pass(0);
  await device.accept();
  expect(service.posts.map(({ path }) => path)).toEqual(['/plfuser/getSession', '/plfuser/getSession']);
});

test.each([
  ['cannot be opened, as in a second window of a browser,', file('/no/such/folder/chat.sqlite')],
  ['never answers', () => new Promise<never>(() => {})],
])('a device whose database %s shows and sends all the same', async (_, platform) => {
  const device = chatDevice(platform);
  const connected = device.connect();
  await settle();
  await pass(3);
  await connected;
  await device.accept();
  await device.hear(from(BEN, 'hello'));
  await device.say('hi');
  expect(device.state().messages.map(({ body }: Json) => body)).toEqual(['hello', 'hi']);
  expect(device.line().said).toEqual(['hi']);
});

import { decrypt } from '@vorund/korvo-util/lib/decrypt';
import { $iq, $msg, $pres, Strophe } from 'strophe.js';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { XmlHttpRequest } from '../../packages/test/xmlHttpRequest';
import { XMPP_PASSWORD_KEY } from '../../src/config/settings';
import { jidOf } from '../world/jid';
import { notify } from './notify';
import { encryptedPassword } from './passwords';
import { createChatServer } from './server';

const { Status } = Strophe;
const [ANNA, BEN, COMPANY] = ['1', '2', '700001'].map(jidOf);

let server: Awaited<ReturnType<typeof createChatServer>>;
let address: string;
beforeAll(async () => {
  vi.stubGlobal('XMLHttpRequest', XmlHttpRequest);
  Strophe.setLogLevel(Strophe.LogLevel.FATAL);
  server = await createChatServer();
  address = `${await server.listen()}/xmpp-httpbind`;
});
afterAll(() => server.close());

async function connect(jid: string, password = decrypt(XMPP_PASSWORD_KEY, encryptedPassword(jid))) {
  const connection = new Strophe.Connection(address);
  const reached = (...wanted: number[]) =>
    new Promise<number>((resolve) => {
      connection.connect_callback = (status) => wanted.includes(status) && resolve(status);
    });
  connection.connect(jid, password);
  const status = await reached(Status.CONNECTED, Status.AUTHFAIL);
  const heard: Element[] = [];
  for (const name of ['message', 'iq']) {
    connection.addHandler((stanza) => heard.push(stanza) > 0, null, name, null);
  }
  return {
    status,
    send: connection.send.bind(connection),
    async next() {
      await vi.waitFor(() => expect(heard).not.toHaveLength(0), 20_000);
      return heard.shift() as Element;
    },
    leave() {
      connection.disconnect('no reason');
      return reached(Status.DISCONNECTED);
    },
  };
}

type Device = Awaited<ReturnType<typeof connect>>;

/** Gives what was said before: by whom, and with whom. */
async function readArchive({ send, next }: Device) {
  const start = new Date(Date.now() - 60_000).toISOString();
  send($iq({ type: 'get', id: 'archive' }).c('retrieve', { xmlns: 'urn:xmpp:archive', start }));
  const [chat] = Array.from((await next()).children);
  return Array.from(chat.children, (entry) =>
    [
      entry.tagName,
      entry.getAttribute('id'),
      entry.getAttribute('with')?.split('/')[0],
      entry.textContent,
    ].filter(Boolean),
  );
}

const say = ({ send }: Device, to: string, id: string) =>
  send($msg({ id, type: 'chat', to, from: 'somebody@else' }).c('body', {}, `<${id}> & more`));

const told = (message: Element) => [
  message.getAttribute('id'),
  message.getAttribute('from')?.split('/')[0],
  message.getAttribute('to'),
  message.textContent,
];

test('what colleagues say reaches every device once, and waits for who is away', async () => {
  const ben = await connect(BEN);
  say(ben, ANNA, 'away');
  const [phone, desk] = await Promise.all([connect(ANNA), connect(ANNA)]);
  const away = ['from', 'away', BEN, '<away> & more'];
  for (const device of [phone, desk]) expect(await readArchive(device)).toEqual([away, ['set', '001']]);

  say(ben, ANNA, 'between');
  expect(await readArchive(ben)).toHaveLength(3);
  for (const { send } of [phone, desk]) send($pres());
  for (const { next } of [phone, desk]) {
    expect(told(await next())).toEqual(['between', BEN, ANNA, '<between> & more']);
  }
  say(ben, ANNA, 'live');
  for (const { next } of [phone, desk]) {
    expect(told(await next())).toEqual(['live', BEN, ANNA, '<live> & more']);
  }

  await phone.leave();
  say(desk, BEN, 'answer');
  expect(await readArchive(desk)).toEqual([
    away,
    ['from', 'between', BEN, '<between> & more'],
    ['from', 'live', BEN, '<live> & more'],
    ['to', 'answer', BEN, '<answer> & more'],
    ['set', '034'],
  ]);
  await Promise.all([desk.leave(), ben.leave()]);
});

test('a notice comes from the company, with its event as the services write it', async () => {
  const device = await connect(ANNA);
  await readArchive(device);
  device.send($pres());
  const advicePage = { name: '"王" & <李>' };
  notify({ userId: '1' }, { id: '700001' }, 'pay#advice', { subject: '薪酬', enoId: 6, advicePage });
  const notice = await device.next();
  expect(notice.getAttribute('type')).toBe('headline');
  expect(notice.getAttribute('from')).toBe(COMPANY);
  expect(notice.getAttribute('to')).toBe(ANNA);
  const [event] = Array.from(notice.children);
  expect(event.getAttribute('xmlns')).toMatch(/\/protocol\/pay#advice$/);
  expect(Array.from(event.children, ({ tagName, textContent }) => [tagName, textContent])).toEqual([
    ['subject', '薪酬'],
    ['enoId', '6'],
    ['advicePage', JSON.stringify(advicePage)],
  ]);
  await device.leave();
});

test('nobody signs in with a wrong password', async () => {
  const device = await connect(ANNA, 'undefined');
  expect(device.status).toBe(Status.AUTHFAIL);
  await device.leave();
});

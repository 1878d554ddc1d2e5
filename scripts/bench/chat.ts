import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { createIm } from '@vorund/korvo-basic-model/lib/im';
import { installChat } from '@vorund/korvo-basic-model/lib/im/settings';
import type { Conversation } from '@vorund/korvo-basic-model/lib/records/chat';
import { user } from '@vorund/korvo-basic-model/lib/user';
import { type Row, SQLite } from '@vorund/korvo-sqlite';
import { file } from '@vorund/korvo-sqlite/lib/file';
import { createActions, createStore } from '@vorund/korvo-util';
import { DOMParser } from '@xmldom/xmldom';
import { Database } from 'node-sqlite3-wasm';

const RUNS = 7;
const EVENTS = 'urn:events';
const session = { user: { jid: 'me@chat' }, company: { jid: 'company@chat' } };

const answer = JSON.stringify({ code: '2000', data: session });
globalThis.fetch = async () => new Response(answer);
const { log } = console;
console.log = () => {};

setFlagsFromString('--expose-gc');
/** What making the data left behind is no part of what is measured. */
const collectGarbage: () => void = runInNewContext('gc');

/** What one colleague wrote, and each fifth time a notice. */
function archiveOf(size: number) {
  const entries = Array.from({ length: size }, (_, i) => {
    const attributes = `id="0f8fad5b-d9cb-469f-a165-${i}" secs="${i}"`;
    return i % 5
      ? `<from ${attributes} with="ben@chat"><body>明天下午三点的会改到四点 ${i}</body>
          <company_jid>company@chat</company_jid></from>`
      : `<from ${attributes} with="company@chat"><event xmlns="${EVENTS}/protocol/af#afnotify"><id>${i}</id>
          <afRequestId>${i}</afRequestId><subject>请审批</subject><transId>TRAVEL</transId><msgId>${i}</msgId>
          </event></from>`;
  });
  const xml = `<iq to="me@chat"><chat start="2020-01-02T10:00:00.000Z">${entries.join('')}</chat></iq>`;
  return new DOMParser().parseFromString(xml, 'text/xml').documentElement as unknown as Element;
}

/** A new device with its own database. `tell` gives it the archive that it has asked for. */
async function signIn(path: string) {
  const im = createIm();
  const store = createStore([im, user]);
  const database = SQLite({ platform: file(path) });
  const { imXmppConnect, imFocusChat } = createActions({ im });
  const asked = new Promise<(archive: Element) => void>((resolve) => {
    const connection = {
      askArchive: () => new Promise<Element>(resolve),
      askTime: async () => undefined,
      sendPresence() {},
      sendMessage() {},
      check() {},
      disconnect() {},
    };
    installChat({
      service: '',
      passwordKey: '',
      eventBase: EVENTS,
      loadDatabase: async () => database,
      loadTransport: async () => (_service, _jid, _password, listener) => {
        setTimeout(listener.onStatus, 0, 'CONNECTED');
        return connection;
      },
      onReturn() {},
    });
  });
  store.dispatch({ type: 'user/updateState', payload: { sessionId: 's', session } });
  await store.dispatch(imXmppConnect({ sessionId: 's' }));
  return {
    tell: await asked,
    open: (chat: Conversation) => store.dispatch(imFocusChat({ chat })),
    /** Settles when the database has done what it was asked. */
    isKept: () => database.excuteQuery({ sql: 'SELECT 1' }),
    /** Tells the conversation with the colleague, and when it was in the list, with unread messages or without. */
    shows: (unread: boolean) =>
      new Promise<{ chat: Conversation; time: number }>((resolve) => {
        store.subscribe(() => {
          const chats: Conversation[] = store.getState().im.chats;
          const chat = chats.find(({ type }) => type === 'chat');
          if (chat && chat.unreadCount > 0 === unread) resolve({ chat, time: performance.now() });
        });
      }),
  };
}

async function use(path: string, size: number) {
  const archive = archiveOf(size);
  const { tell, open, shows, isKept } = await signIn(path);
  collectGarbage();
  const begun = performance.now();
  const arrived = shows(true);
  tell(archive);
  const { chat } = await arrived;
  await isKept();
  const taken = performance.now();
  const opened = shows(false);
  void open(chat);
  return { takingIn: taken - begun, opening: (await opened).time - taken };
}

/** What SQLite alone needs for the same rows: to insert them in one transaction, and to mark them as read. */
async function floors(path: string, copy: string) {
  const source = new Database(path);
  const messages = source.all('SELECT * FROM Tb_Message') as Row[];
  source.close();
  const columns = Object.keys(messages[0]).filter((column) => messages[0][column] !== null);
  const rows = messages.map((message) => columns.map((column) => message[column]));
  await SQLite({ platform: file(copy) }).excuteQuery({ sql: 'SELECT 1' });
  const database = new Database(copy);

  collectGarbage();
  const begun = performance.now();
  database.exec('BEGIN');
  const insert = database.prepare(`INSERT INTO Tb_Message (${columns}) VALUES (${columns.map(() => '?')})`);
  for (const row of rows) insert.run(row);
  insert.finalize();
  database.exec('COMMIT');
  const inserted = performance.now();
  database.exec("UPDATE Tb_Message SET isRead = 1 WHERE fromBareJid = 'ben@chat'");
  const marked = performance.now();
  database.close();
  return { inserting: inserted - begun, marking: marked - inserted };
}

/** The best of several runs, in milliseconds: what else the computer does only adds to it. */
async function measure(size: number) {
  const folder = await mkdtemp(join(tmpdir(), 'chat-'));
  const best = { takingIn: Infinity, opening: Infinity, inserting: Infinity, marking: Infinity };
  for (let run = 0; run < RUNS; run++) {
    const path = join(folder, `${run}.sqlite`);
    const times = { ...(await use(path, size)), ...(await floors(path, `${path}-copy`)) };
    for (const name of Object.keys(best) as (keyof typeof best)[]) {
      best[name] = Math.min(best[name], times[name]);
    }
  }
  // Windows may refuse while a database in it is open.
  await rm(folder, { recursive: true }).catch(() => {});
  return best;
}

async function bench() {
  const some = await measure(5_000);
  const many = await measure(12_500);
  log(
    JSON.stringify([
      {
        name: 'take in an archive of 5,000 messages, beside inserting its rows',
        is: some.takingIn,
        floor: some.inserting,
        limit: 3,
      },
      {
        name: 'take in 2.5 times as many, beside 2.5 times as long',
        is: many.takingIn,
        floor: some.takingIn * 2.5,
        limit: 1.3,
      },
      {
        name: 'open a conversation of 10,000 messages, beside marking its rows as read',
        is: many.opening,
        floor: many.marking,
        limit: 1,
      },
    ]),
  );
}

void bench();

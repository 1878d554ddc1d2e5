import { SQLite } from '@vorund/korvo-sqlite';
import { file } from '@vorund/korvo-sqlite/lib/file';
import { createActions, createStore, type Json } from '@vorund/korvo-util';
import { DOMParser } from '@xmldom/xmldom';
import { encryptedPassword } from '../../../practice/chat/passwords';
import { XMPP_PASSWORD_KEY } from '../../../src/config/settings';
import { createIm } from '../lib/im';
import { installChat } from '../lib/im/settings';
import type { Connect, Listener } from '../lib/im/transport';
import { user } from '../lib/user';

export const EVENTS = 'urn:events';
export const [ME, BEN, COMPANY] = ['me@chat', 'ben@chat', 'company@chat'];
export const session = {
  user: { jid: ME, jidPassword: encryptedPassword(ME) },
  company: { jid: COMPANY },
};

export const element = (xml: string) =>
  new DOMParser().parseFromString(xml, 'text/xml').documentElement as unknown as Element;

/** What the chat server sees of one connection. */
interface Line extends Listener {
  said: string[];
  ids: string[];
  isAvailable: boolean;
  isChecked: boolean;
  isClosed: boolean;
  /** Tells the server's time. */
  tellTime(time: number): void;
  /** Answers the question for the archive; without a text it refuses. */
  tell(archive?: string): void;
}

/** Lets everything happen that needs no waiting. */
export async function settle() {
  for (let i = 0; i < 30; i++) await new Promise(setImmediate);
}

/** A phone with the chat, or a browser, whose files are open. The test is its server. */
export function chatDevice(platform = file(':memory:'), hasOpenFiles = false) {
  const lines: Line[] = [];
  const connect: Connect = (_service, _jid, _password, listener) => {
    const line: Line = {
      ...listener,
      said: [],
      ids: [],
      isAvailable: false,
      isChecked: false,
      isClosed: false,
      tell() {},
      tellTime() {},
    };
    lines.push(line);
    return {
      sendMessage({ body, messageId }) {
        line.said.push(body);
        line.ids.push(messageId);
      },
      askArchive: () =>
        new Promise((resolve) => {
          line.tell = (archive) => resolve(archive === undefined ? undefined : element(archive));
        }),
      askTime: () =>
        new Promise((resolve) => {
          line.tellTime = resolve;
        }),
      sendPresence() {
        line.isAvailable = true;
      },
      check() {
        line.isChecked = true;
      },
      disconnect() {
        line.isClosed = true;
        listener.onStatus('DISCONNECTED');
        listener.onEnd();
      },
    };
  };
  let comeBack = () => {};
  installChat({
    service: '',
    passwordKey: XMPP_PASSWORD_KEY,
    eventBase: EVENTS,
    hasOpenFiles,
    loadDatabase: async () => SQLite({ platform }),
    loadTransport: async () => connect,
    onReturn(listener) {
      comeBack = listener;
    },
  });
  const im = createIm();
  const store = createStore([im, user]);
  const actions = createActions({ im, user });
  const line = () => lines[lines.length - 1];
  store.dispatch(actions.userUpdateState({ sessionId: 's', session }));

  return {
    lines,
    line,
    actions,
    dispatch: store.dispatch,
    state: () => store.getState().im,
    /** The conversations, with how many messages of each are unread. */
    unread: (): [string, number][] =>
      store.getState().im.chats.map(({ type, unreadCount }: Json) => [type, unreadCount]),
    comeBack: () => comeBack(),
    async connect() {
      await store.dispatch(actions.imXmppConnect({ sessionId: 's' }));
      await settle();
    },
    /** The server accepts the latest connection and answers the question for the archive. */
    async accept(archive?: string) {
      line().onStatus('CONNECTED');
      line().tell(archive);
      await settle();
    },
    async drop() {
      line().onStatus('DISCONNECTED');
      line().onEnd();
      await settle();
    },
    async hear(...stanzas: string[]) {
      for (const stanza of stanzas) line().onMessage(element(stanza));
      await settle();
    },
    async say(...words: string[]) {
      for (const body of words) await store.dispatch(actions.imSendChatMessage({ toJid: BEN, body }));
      await settle();
    },
  };
}

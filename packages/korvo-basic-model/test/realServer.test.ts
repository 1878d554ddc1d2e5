import { SQLite } from '@vorund/korvo-sqlite';
import { file } from '@vorund/korvo-sqlite/lib/file';
import { createActions, createStore, type Json } from '@vorund/korvo-util';
import { decrypt } from '@vorund/korvo-util/lib/decrypt';
import { expect, onTestFinished, test, vi } from 'vitest';
import { encryptedPassword } from '../../../practice/chat/passwords';
import { findProgram } from '../../../scripts/systemProgram.mjs';
import { XMLNS_EVENT_BASE, XMPP_PASSWORD_KEY } from '../../../src/config/settings';
import { chatServer } from '../../test/chatServer';
import { fakeService } from '../../test/fakeService';
import { XmlHttpRequest } from '../../test/xmlHttpRequest';
import { createIm } from '../lib/im';
import { installChat } from '../lib/im/settings';
import { user } from '../lib/user';

const command = findProgram('prosody');
const PEOPLE = ['anna', 'ben'];
const jidOf = (name: string) => `${name}@localhost`;

/** The session's id is the person's name. */
const sessionOf = (name: string) => ({
  cid: '1',
  user: { jid: jidOf(name), jidPassword: encryptedPassword(jidOf(name)) },
  company: { jid: 'company@localhost' },
});

function signIn(name: string) {
  const im = createIm();
  const store = createStore([im, user]);
  const { imXmppConnect, imXmppDisconnect, imSendChatMessage } = createActions({ im });
  store.dispatch({ type: 'user/updateState', payload: { sessionId: name, session: sessionOf(name) } });
  void store.dispatch(imXmppConnect({ sessionId: name }));
  return {
    status: (): string => store.getState().im.xmppConnStatus,
    read: () => store.getState().im.messages.map(({ body }: Json) => body),
    say: (to: string, body: string) => store.dispatch(imSendChatMessage({ toJid: jidOf(to), body })),
    leave: () => store.dispatch(imXmppDisconnect({})),
  };
}

/** A server takes its time to start, most of all on a busy machine. */
const inTime = (check: () => void) => vi.waitFor(check, 30_000);

test.skipIf(!command)(
  'two people write to each other through a real server, and nothing is lost when it restarts',
  async () => {
    vi.stubGlobal('XMLHttpRequest', XmlHttpRequest);
    const { connect } = await import('../../../src/platform/chatTransport');
    const service = fakeService();
    service.reply = ({ sessionId }: Json) => ({ code: '2000', data: sessionOf(sessionId) });
    const passwords = PEOPLE.map((name) => [
      name,
      decrypt(XMPP_PASSWORD_KEY, encryptedPassword(jidOf(name))),
    ]);
    const server = await chatServer(command as string, Object.fromEntries(passwords));
    onTestFinished(server.remove);
    await server.start();
    installChat({
      service: server.address,
      passwordKey: XMPP_PASSWORD_KEY,
      eventBase: XMLNS_EVENT_BASE,
      loadDatabase: async () => SQLite({ platform: file(':memory:') }),
      loadTransport: async () => connect,
      onReturn: () => {},
    });
    const [anna, ben] = PEOPLE.map(signIn);
    await inTime(() => expect([anna.status(), ben.status()]).toEqual(['CONNECTED', 'CONNECTED']));

    await anna.say('ben', 'Hello');
    await inTime(() => expect(ben.read()).toEqual(['Hello']));
    await ben.say('anna', 'Hi');
    await inTime(() => expect(anna.read()).toEqual(['Hello', 'Hi']));

    await server.stop();
    for (const word of ['one', 'two', 'three']) await anna.say('ben', word);
    await ben.say('anna', 'four');
    await server.start();
    await inTime(() => expect(anna.read()).toEqual(['Hello', 'Hi', 'one', 'two', 'three', 'four']));
    await inTime(() => expect(ben.read()).toEqual(['Hello', 'Hi', 'four', 'one', 'two', 'three']));

    await Promise.all([anna.leave(), ben.leave()]);
    await inTime(() => expect([anna.status(), ben.status()]).toEqual(['DISCONNECTED', 'DISCONNECTED']));
  },
  180_000,
);

import { decrypt } from '@vorund/korvo-util/lib/decrypt';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { encryptedPassword } from '../../../practice/chat/passwords';
import { createChatServer } from '../../../practice/chat/server';
import { jidOf } from '../../../practice/world/jid';
import { XMPP_PASSWORD_KEY } from '../../../src/config/settings';
import { XmlHttpRequest } from '../../test/xmlHttpRequest';
import { connect } from '../lib/im/strophe';

const [ME, BEN] = ['me', 'ben'].map(jidOf);

let isStrange = false;
let requests = 0;

/** Some networks answer everything with their own page, which is no XML. */
class Request extends XmlHttpRequest {
  async send(body: string) {
    requests++;
    if (!isStrange) return super.send(body);
    await new Promise(setImmediate);
    Object.assign(this, { status: 200, readyState: 4, responseText: '<html><p>Welcome to our café' });
    try {
      this.onreadystatechange();
    } catch {
      // A browser only reports what a listener throws.
    }
  }

  get responseXML() {
    return isStrange ? null : super.responseXML;
  }
}

let server: Awaited<ReturnType<typeof createChatServer>>;
let address: string;
beforeAll(async () => {
  vi.stubGlobal('XMLHttpRequest', Request);
  server = await createChatServer();
  address = `${await server.listen()}/xmpp-httpbind`;
});
afterAll(() => server.close());

async function signIn(jid: string) {
  const password = decrypt(XMPP_PASSWORD_KEY, encryptedPassword(jid));
  const statuses: string[] = [];
  const heard: (string | null)[] = [];
  const received: string[] = [];
  const onEnd = vi.fn();
  const connection = connect(address, jid, password, {
    onStatus: (name) => statuses.push(name),
    onMessage: (stanza) => heard.push(stanza.textContent),
    onReceipt: (id) => received.push(id),
    onEnd,
  });
  await vi.waitFor(() => expect(statuses).toContain('CONNECTED'), 20_000);
  connection.sendPresence();
  return { ...connection, password, statuses, heard, received, onEnd };
}

test('what people write reaches them, and not the log', async () => {
  const log = vi.spyOn(console, 'log');
  const [me, ben] = [await signIn(ME), await signIn(BEN)];
  me.sendMessage({ messageId: 'first', toJid: BEN, body: 'a\u000bsecret', companyJid: '' });
  await vi.waitFor(() => expect([ben.heard, me.received]).toEqual([['a secret'], ['first']]), 20_000);

  const logged = log.mock.calls.join();
  expect(logged).toContain('id="first"');
  for (const secret of ['a secret', me.password, btoa(`${ME}\0me\0${me.password}`), 'sid=']) {
    expect(logged).not.toContain(secret);
  }
  expect(Math.abs(((await me.askTime()) ?? 0) - Date.now())).toBeLessThan(5000);
  for (const person of [me, ben]) person.disconnect('no reason');
  await vi.waitFor(() => expect(me.onEnd).toHaveBeenCalledOnce(), 20_000);
});

test('a network that answers with its own page counts as none', async () => {
  const me = await signIn(ME);
  isStrange = true;
  requests = 0;
  // While a request from before is held by the server, only what people write asks the network anything.
  await vi.waitFor(
    () => {
      me.sendMessage({ messageId: 'lost', toJid: BEN, body: 'lost', companyJid: '' });
      expect(me.onEnd).toHaveBeenCalledOnce();
    },
    { timeout: 20_000, interval: 200 },
  );
  expect(me.received).toEqual([]);
  expect(requests).toBeLessThan(10);
});

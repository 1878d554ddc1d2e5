import { handleError } from '@vorund/korvo-util';
import { $iq, $msg, $pres, Strophe } from 'strophe.js';
import { v4 as uuid } from 'uuid';
import { withoutForbidden } from './characters';
import type { Connect } from './transport';

const TAG = '[@vorund/korvo-basic-model/lib/im]';
const SASL = 'urn:ietf:params:xml:ns:xmpp-sasl';

const STATUS_NAMES = Object.fromEntries(Object.entries(Strophe.Status).map(([name, code]) => [code, name]));

/** Seconds that the server may keep a request open, and how many. */
const [WAIT, HOLD] = [60, 1];

/** What a network that is gone, or a server that is away behind its proxy, answers with. */
const UNREACHABLE = [0, 500, 502, 503, 504];
/** Milliseconds that an answer may take when the connection is in doubt. */
const PATIENCE = 5_000;
/** One lost request is repeated; after the second the connection counts as lost. */
const MOST_FAILURES = 2;

// Its own log would hold whole answers, and so what people wrote.
Strophe.setLogLevel(Strophe.LogLevel.FATAL);

const childrenOf = ({ childNodes }: Element) =>
  Array.from(childNodes).filter((node) => node.nodeType === node.ELEMENT_NODE) as Element[];

/** The log tells what passes between whom. What it says, and how the person signs in, stays out. */
function logTraffic(direction: string, body: Element) {
  for (const { nodeName, attributes } of childrenOf(body)) {
    const shown = Array.from(attributes, ({ name, value }) => ` ${name}="${value}"`).join('');
    if (!shown.includes(SASL)) console.log(`${TAG}[${direction}]`, `<${nodeName}${shown}>`);
  }
}

/** XMPP over BOSH. */
export const connect: Connect = (service, jid, password, listener) => {
  const connection = new Strophe.Connection(service);
  /** Requests in a row without an answer, and answers in a row that were none of a chat server's. */
  let failures = 0;
  let strange = 0;
  let isOver = false;

  function end() {
    isOver = true;
    listener.onEnd();
  }

  function onStatus(code: number) {
    if (isOver) return;
    const name = STATUS_NAMES[code] ?? '';
    listener.onStatus(name);
    if (name === 'DISCONNECTED') end();
    if (name === 'AUTHFAIL') giveUp();
  }

  function giveUp() {
    end();
    connection.disconnect();
  }

  function lose() {
    if (isOver) return;
    listener.onStatus('DISCONNECTED');
    giveUp();
  }

  for (const status of UNREACHABLE) {
    connection.addProtocolErrorHandler('HTTP', status, () => {
      if (++failures >= MOST_FAILURES) lose();
    });
  }

  connection.xmlOutput = (body) => logTraffic('XMPP SEND', body);
  // Told of each answer before it is read.
  connection.nextValidRid = () => {
    if (++strange > MOST_FAILURES) lose();
  };
  connection.xmlInput = (node) => {
    const body = node as Element;
    // Some networks answer everything with their own page.
    if (body.nodeName !== 'body') return;
    failures = strange = 0;
    logTraffic('XMPP RECV', body);
  };

  connection.addHandler(
    (stanza) => {
      try {
        listener.onMessage(stanza);
      } catch (error) {
        handleError(error);
      }
      // Or else nothing more would be heard.
      return true;
    },
    null,
    'message',
    null,
  );
  connection.connect(jid, password, onStatus, WAIT, HOLD);

  /** The server answers everything in order, be it with a refusal: then it has all that was sent before. */
  function ping(onAnswer: () => void, onSilence?: () => void) {
    const query = $iq({ id: uuid(), type: 'get' }).c('ping', { xmlns: 'urn:xmpp:ping' });
    const onRefusal = (answer: Element | null) => (answer ? onAnswer() : onSilence?.());
    connection.sendIQ(query, onAnswer, onRefusal, onSilence && PATIENCE);
  }

  return {
    sendMessage({ messageId, toJid, body, companyJid }) {
      connection.send(
        $msg({ id: messageId, type: 'chat', xmlns: 'jabber:client', to: toJid })
          .c('body', {}, withoutForbidden(body))
          .c('company_jid', {}, companyJid),
      );
      ping(() => listener.onReceipt(messageId));
    },
    askArchive: (start) =>
      new Promise((resolve) => {
        const query = $iq({ id: uuid(), type: 'get' }).c('retrieve', { xmlns: 'urn:xmpp:archive', start });
        connection.sendIQ(query, resolve, () => resolve(undefined));
      }),
    askTime: () =>
      new Promise((resolve) => {
        const query = $iq({ id: uuid(), type: 'get', to: Strophe.getDomainFromJid(jid) ?? '' }).c('time', {
          xmlns: 'urn:xmpp:time',
        });
        const timeOf = (answer: Element) =>
          Date.parse(answer.getElementsByTagName('utc')[0]?.textContent ?? '');
        connection.sendIQ(
          query,
          (answer) => resolve(timeOf(answer) || undefined),
          () => resolve(undefined),
        );
      }),
    sendPresence: () => connection.send($pres()),
    check: () => ping(() => {}, lose),
    disconnect: (reason) => connection.disconnect(reason),
  };
};

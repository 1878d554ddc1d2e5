import { bareJid, delay, type Mailbox, type Message } from './mailbox';
import { element, textElement } from './xml';

/** Some servers name people with the device that they wrote on, or were to read on. */
const DEVICE = '/phone';

/** What a mailbox holds since a moment, in one page: each message by whom it was with, and how long after the first. */
export function archiveSince({ jid, messages }: Mailbox, start: string): string {
  const since = new Date(start);
  const page = messages.filter(({ time }) => time >= since);
  const began = page[0]?.time ?? since;

  const entry = (message: Message) => {
    const isOwn = bareJid(message.from) === jid;
    const attributes = {
      id: message.id,
      secs: Math.floor((message.time.getTime() - began.getTime()) / 1000),
      with: bareJid(isOwn ? message.to : message.from) + DEVICE,
    };
    return element(isOwn ? 'to' : 'from', attributes, message.content, delay(message));
  };

  const position = page.length ? [textElement('first', '0'), textElement('last', `${page.length - 1}`)] : [];
  return element(
    'chat',
    { xmlns: 'urn:xmpp:archive', start: began.toISOString() },
    ...page.map(entry),
    element(
      'set',
      { xmlns: 'http://jabber.org/protocol/rsm' },
      ...position,
      textElement('count', `${page.length}`),
    ),
  );
}

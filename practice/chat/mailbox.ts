import { element } from './xml';

export interface Message {
  id: string;
  type: string;
  from: string;
  to: string;
  time: Date;
  /** The child elements as text. */
  content: string;
}

/** A signed-in device that is ready for messages. */
interface Listener {
  send(stanza: string): void;
}

/** All that was said by and to one chat identity, and the devices that it listens on. */
export class Mailbox {
  readonly messages: Message[] = [];
  readonly listeners = new Set<Listener>();

  constructor(readonly jid: string) {}

  /** A new listener, who knows the first messages, hears first what came since. */
  listen(listener: Listener, known: number) {
    if (this.listeners.has(listener)) return;
    this.listeners.add(listener);
    for (const message of this.messages.slice(known)) {
      if (bareJid(message.to) === this.jid) listener.send(stanza(message, delay(message)));
    }
  }
}

const mailboxes = new Map<string, Mailbox>();

export function mailboxOf(jid: string): Mailbox {
  const mailbox = mailboxes.get(jid) ?? new Mailbox(jid);
  mailboxes.set(jid, mailbox);
  return mailbox;
}

export const bareJid = (jid: string) => jid.split('/')[0];

export function deliver(message: Message) {
  const sender = mailboxOf(bareJid(message.from));
  const receiver = mailboxOf(bareJid(message.to));
  for (const { messages } of new Set([sender, receiver])) messages.push(message);
  for (const listener of receiver.listeners) listener.send(stanza(message));
}

const stanza = ({ id, type, from, to, content }: Message, ...more: string[]) =>
  element('message', { xmlns: 'jabber:client', id, type, from, to }, content, ...more);

export const delay = ({ time }: Message) =>
  element('delay', { xmlns: 'urn:xmpp:delay', stamp: time.toISOString() });

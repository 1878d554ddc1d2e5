import { randomUUID } from 'node:crypto';
import type { Element } from '@xmldom/xmldom';
import { jidOf } from '../world/jid';
import { archiveSince } from './archive';
import { deliver, type Mailbox, mailboxOf } from './mailbox';
import { isPassword } from './passwords';
import { childElement, element, textElement } from './xml';

const SASL = 'urn:ietf:params:xml:ns:xmpp-sasl';
const BIND = 'urn:ietf:params:xml:ns:xmpp-bind';
const TIME = 'urn:xmpp:time';
const SESSION = 'urn:ietf:params:xml:ns:xmpp-session';

/** The conversation with one connected device, from its sign-in on. */
export class Client {
  /** Whose device it is, once signed in. */
  private mailbox?: Mailbox;
  private jid = '';
  /** How many messages the device has seen in the archive. */
  private known = 0;

  constructor(readonly send: (stanza: string) => void) {}

  /** Sent at the start, and again after the sign-in. */
  offerFeatures() {
    const features = this.mailbox
      ? [element('bind', { xmlns: BIND }), element('session', { xmlns: SESSION })]
      : [element('mechanisms', { xmlns: SASL }, textElement('mechanism', 'PLAIN'))];
    this.send(element('stream:features', {}, ...features));
  }

  receive(stanza: Element) {
    if (stanza.tagName === 'auth') return this.signIn(stanza.textContent ?? '');
    if (!this.mailbox) return;
    if (stanza.tagName === 'iq') this.answer(stanza, this.mailbox);
    if (stanza.tagName === 'message') this.pass(stanza, this.mailbox);
    if (stanza.tagName === 'presence') {
      if (stanza.getAttribute('type') === 'unavailable') this.leave();
      else this.mailbox.listen(this, this.known);
    }
  }

  leave() {
    this.mailbox?.listeners.delete(this);
  }

  private signIn(credentials: string) {
    const [, name, password] = Buffer.from(credentials, 'base64').toString().split('\0');
    const jid = jidOf(name);
    if (!isPassword(jid, password)) {
      return this.send(element('failure', { xmlns: SASL }, element('not-authorized', {})));
    }
    this.mailbox = mailboxOf(jid);
    this.send(element('success', { xmlns: SASL }));
  }

  private answer(iq: Element, mailbox: Mailbox) {
    const reply = (type: string, ...content: string[]) =>
      this.send(
        element(
          'iq',
          { xmlns: 'jabber:client', id: iq.getAttribute('id') ?? '', type, to: this.jid },
          ...content,
        ),
      );
    const bind = childElement(iq, 'bind');
    if (bind) {
      const resource = childElement(bind, 'resource')?.textContent || randomUUID();
      this.jid = `${mailbox.jid}/${resource}`;
      return reply('result', element('bind', { xmlns: BIND }, textElement('jid', this.jid)));
    }
    const retrieve = childElement(iq, 'retrieve');
    if (retrieve) {
      this.known = mailbox.messages.length;
      return reply('result', archiveSince(mailbox, retrieve.getAttribute('start') ?? ''));
    }
    if (childElement(iq, 'session')) return reply('result');
    if (childElement(iq, 'time')) {
      return reply('result', element('time', { xmlns: TIME }, textElement('utc', new Date().toISOString())));
    }
    reply(
      'error',
      element(
        'error',
        { type: 'cancel' },
        element('service-unavailable', { xmlns: 'urn:ietf:params:xml:ns:xmpp-stanzas' }),
      ),
    );
  }

  private pass(message: Element, { jid }: Mailbox) {
    deliver({
      id: message.getAttribute('id') ?? randomUUID(),
      type: message.getAttribute('type') ?? 'normal',
      from: this.jid,
      to: message.getAttribute('to') ?? jid,
      time: new Date(),
      content: Array.from(message.childNodes).join(''),
    });
  }
}

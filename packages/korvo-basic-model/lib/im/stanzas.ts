import { handleError, type Json } from '@vorund/korvo-util';
import type { ChatEvent, ChatMessage, Conversation } from '../records/chat';
import { now } from './clock';
import { chatTypeOf, eventKind, NOTICE_TITLES } from './events';

/** Whose it is, without the device. */
export const bareJid = (jid: string) => jid.split('/')[0];

export function getFirstChildElementByTag(element: Element | undefined, tagName: string) {
  for (let node = element?.firstChild; node; node = node.nextSibling) {
    if ((node as Element).tagName === tagName) return node as Element;
  }
}

const textOf = (element: Element | undefined, tagName: string) =>
  getFirstChildElementByTag(element, tagName)?.textContent ?? undefined;

const attributeOf = (element: Element | undefined, name: string) => element?.getAttribute(name) ?? '';

/** An element as the messages keep it: nothing is escaped. */
export function xmlElementSerializeToString(element?: Element): string {
  if (!element?.tagName) return '';
  const { tagName } = element;
  const attributes = Array.from(element.attributes, ({ name, value }) => `${name}="${value}"`).join(' ');
  if (!element.firstChild) return `<${tagName} ${attributes} />`;
  const content = Array.from(element.childNodes, (node) =>
    node.nodeType === node.TEXT_NODE ? node.nodeValue : xmlElementSerializeToString(node as Element),
  );
  return `<${tagName} ${attributes}>${content.join('')}</${tagName}>`;
}

/** Nothing for a text that is no JSON. */
export function parsed(json?: string): Json {
  try {
    return JSON.parse(json ?? '');
  } catch {
    return null;
  }
}

/** What a service tells; nothing for an element that is none of its events. */
export function MessageEventObject(element?: Element): ChatEvent | undefined {
  const xmlns = attributeOf(element, 'xmlns');
  const kind = eventKind(xmlns);
  if (!kind) return;
  const event: ChatEvent = { xmlns };
  for (const [tag, member] of kind.members) {
    const text = textOf(element, tag);
    event[member] = tag === 'advicePage' ? parsed(text) : text;
  }
  return event;
}

type Address = Pick<ChatMessage, 'myJid' | 'type' | 'xmlns' | 'fromJid' | 'toJid'>;

/** What live and archived messages have in common. `time` counts when the message brings none. */
function messageOf(element: Element, address: Address, time: Date): ChatMessage {
  const { myJid, type, xmlns, fromJid, toJid } = address;
  const event = MessageEventObject(getFirstChildElementByTag(element, 'event'));
  const fromBareJid = bareJid(fromJid);
  const stamp = attributeOf(getFirstChildElementByTag(element, 'delay'), 'stamp');
  return {
    myJid,
    // A notice belongs to the company that sends it.
    companyJid: event ? fromBareJid : (textOf(element, 'company_jid') ?? ''),
    messageId: attributeOf(element, 'id'),
    type,
    xmlns,
    fromJid,
    fromBareJid,
    toJid,
    timestamp: Number.isNaN(Date.parse(stamp)) ? time.toISOString() : stamp,
    body: textOf(element, 'body') ?? '',
    html: xmlElementSerializeToString(getFirstChildElementByTag(element, 'html')),
    event,
    eventXmlns: event?.xmlns,
    isRead: 0,
  };
}

export function MessageObject(stanza: Element, myJid: string): ChatMessage | undefined {
  if (stanza?.tagName !== 'message') return;
  const [type, xmlns, fromJid, toJid] = ['type', 'xmlns', 'from', 'to'].map((name) =>
    attributeOf(stanza, name),
  );
  return messageOf(stanza, { myJid, type, xmlns, fromJid, toJid }, now());
}

/** What the server kept, and which part of the whole that is. */
export function MessageArchiveObject(stanza?: Element) {
  const chat = stanza?.tagName === 'iq' ? getFirstChildElementByTag(stanza, 'chat') : undefined;
  if (!chat) return;
  const myJid = bareJid(attributeOf(stanza, 'to'));
  const start = Date.parse(attributeOf(chat, 'start')) || Date.now();
  const messages: ChatMessage[] = [];
  for (let node = chat.firstChild; node; node = node.nextSibling) {
    const element = node as Element;
    if (element.tagName !== 'from' && element.tagName !== 'to') continue;
    // Some servers add the device that it was written on, or for.
    const withJid = bareJid(attributeOf(element, 'with'));
    const [fromJid, toJid] = element.tagName === 'from' ? [withJid, myJid] : [myJid, withJid];
    const type = getFirstChildElementByTag(element, 'event') ? 'headline' : 'chat';
    const seconds = Number(attributeOf(element, 'secs')) || 0;
    const time = new Date(start + seconds * 1000);
    try {
      messages.push(messageOf(element, { myJid, type, xmlns: '', fromJid, toJid }, time));
    } catch (error) {
      // One that cannot be read hides no other.
      handleError(error);
    }
  }
  const set = getFirstChildElementByTag(chat, 'set');
  const [first, last, count] = ['first', 'last', 'count'].map(
    (name) => set && Number(textOf(set, name) || NaN),
  );
  return { messages, first, last, count };
}

/** The conversation as a new message leaves it. */
export function ChatObjectWithNewMessage(message?: ChatMessage): Conversation | undefined {
  if (!message?.myJid || !message.companyJid || !message.toJid || !message.fromBareJid) return;
  const { myJid, companyJid, toJid, fromBareJid, timestamp } = message;
  const type = chatTypeOf(message);
  if (!type) return;
  const withJid = toJid === myJid ? fromBareJid : toJid;
  return {
    myJid,
    companyJid,
    type,
    withJid,
    title: type === 'chat' ? withJid : NOTICE_TITLES[type],
    message: (type === 'chat' ? message.body : message.event?.subject) ?? '',
    timestamp,
    unreadCount: message.isRead ? 0 : 1,
  };
}

import { words } from '@vorund/korvo-util';
import type { ChatEvent, ChatMessage, ChatType, NoticeType } from '../records/chat';

const camelCase = (name: string) => name.replace(/_(.)/g, (_, letter) => letter.toUpperCase());

/** An event brings these elements, which its record names in camel case. One without a conversation is not kept. */
const event = (elements: string, chatType?: NoticeType) => ({
  members: words(elements).map((tag) => [tag, camelCase(tag) as keyof ChatEvent] as const),
  chatType,
});

/** What the services tell, by the end of its namespace. */
const EVENTS = {
  'auth#sessionreload': event('subject sessionId'),
  'auth#sessionclose': event('subject deviceCode'),
  'pay#advice': event('subject enoId periodId pabId advicePage', 'pay-advice'),
  'af#afnotify': event(
    'id afRequestId subject transId from_name to_name status_id status_name approvalModuleId msgId',
    'af-notify',
  ),
  'remind#auto': event('id type subject', 'notify'),
  'imail#imailnotify': event('imail_id subject from_pid from_jid from_name', 'imail-notify'),
  'ask#selfEntryAsk': event('subject summary pid', 'notify'),
};

type EventName = keyof typeof EVENTS;

export const NOTICE_TITLES: Record<NoticeType, string> = {
  'pay-advice': '薪酬通知',
  'af-notify': '审批通知',
  notify: '通知',
  'imail-notify': '公告',
};

let names = new Map<string, EventName>();

/** The services' namespaces share a base, which start-up knows. */
export function setEventBase(base: string) {
  names = new Map((Object.keys(EVENTS) as EventName[]).map((name) => [`${base}/protocol/${name}`, name]));
}

export const eventName = (xmlns = '') => names.get(xmlns);

export function eventKind(xmlns?: string) {
  const name = eventName(xmlns);
  return name && EVENTS[name];
}

/** The conversation that a message belongs to; none keeps what is not for reading. */
export function chatTypeOf({ type, eventXmlns }: ChatMessage): ChatType | undefined {
  if (type === 'chat') return 'chat';
  return type === 'headline' ? eventKind(eventXmlns)?.chatType : undefined;
}

/** The namespaces of a conversation's messages. What people write has none. */
export const eventNamespaces = (type: ChatType) =>
  type === 'chat' ? [''] : [...names.keys()].filter((xmlns) => eventKind(xmlns)?.chatType === type);

import type { ChatMessage, ChatType, NoticeType } from '../records/chat';

interface EventKind {
  /** The elements that it brings. The record names them in camel case. */
  elements: string;
  /** The conversation that keeps it. An event without one is acted on and forgotten. */
  chatType?: NoticeType;
}

/** What the services tell, by the end of its namespace. */
export const EVENTS = {
  'auth#sessionreload': { elements: 'subject sessionId' },
  'auth#sessionclose': { elements: 'subject deviceCode' },
  'pay#advice': { elements: 'subject enoId periodId pabId advicePage', chatType: 'pay-advice' },
  'af#afnotify': {
    elements: 'id afRequestId subject transId from_name to_name status_id status_name approvalModuleId msgId',
    chatType: 'af-notify',
  },
  'remind#auto': { elements: 'id type subject', chatType: 'notify' },
  'imail#imailnotify': { elements: 'imail_id subject from_pid from_jid from_name', chatType: 'imail-notify' },
  'ask#selfEntryAsk': { elements: 'subject summary pid', chatType: 'notify' },
} satisfies Record<string, EventKind>;

export type EventName = keyof typeof EVENTS;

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

export const eventName = (xmlns?: string | null) => names.get(xmlns ?? '');

const chatTypeOfEvent = (name?: EventName) => name && (EVENTS[name] as EventKind).chatType;

/** The conversation that a message belongs to; none keeps what is not for reading. */
export function chatTypeOf({ type, eventXmlns }: ChatMessage): ChatType | undefined {
  if (type === 'chat') return 'chat';
  return type === 'headline' ? chatTypeOfEvent(eventName(eventXmlns)) : undefined;
}

/** The namespaces of a conversation's messages. What people write has none. */
export const eventNamespaces = (type: ChatType) =>
  type === 'chat'
    ? ['']
    : [...names].filter(([, name]) => chatTypeOfEvent(name) === type).map(([xmlns]) => xmlns);

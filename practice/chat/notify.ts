import { randomUUID } from 'node:crypto';
import type { Id } from '@vorund/korvo-util';
import { jidOf } from '../world/worlds';
import { deliver } from './mailbox';
import { element, textElement } from './xml';

/** What each kind of notice tells, in the services' own names. */
export interface Notices {
  sessionReload: { subject?: string; sessionId?: string };
  sessionClose: { subject?: string; deviceCode: string };
  payAdvice: { subject: string; enoId: Id; periodId?: Id; pabId?: Id; advicePage: object };
  approval: {
    id: Id;
    afRequestId: Id;
    subject: string;
    transId: string;
    from_name: string;
    to_name: string;
    status_id: Id;
    status_name: string;
    approvalModuleId: string;
    msgId: Id;
  };
  reminder: { id: Id; type: Id; subject: string };
  internalMail: { imail_id: Id; subject: string; from_pid: Id; from_jid: string; from_name: string };
  selfEntryAsk: { subject: string; summary?: string; pid: Id };
}

const XMLNS_EVENT_BASE = 'https://www.nuvala.example/xmpp';

const XMLNS: Record<keyof Notices, string> = {
  sessionReload: `${XMLNS_EVENT_BASE}/protocol/auth#sessionreload`,
  sessionClose: `${XMLNS_EVENT_BASE}/protocol/auth#sessionclose`,
  payAdvice: `${XMLNS_EVENT_BASE}/protocol/pay#advice`,
  approval: `${XMLNS_EVENT_BASE}/protocol/af#afnotify`,
  reminder: `${XMLNS_EVENT_BASE}/protocol/remind#auto`,
  internalMail: `${XMLNS_EVENT_BASE}/protocol/imail#imailnotify`,
  selfEntryAsk: `${XMLNS_EVENT_BASE}/protocol/ask#selfEntryAsk`,
};

/** Tells a person, in the name of a company, that something happened. */
export function notify<Kind extends keyof Notices>(
  { userId }: { userId: string },
  company: { id: string },
  kind: Kind,
  notice: Notices[Kind],
) {
  const told = Object.entries(notice).map(([name, value]) =>
    textElement(name, typeof value === 'object' ? JSON.stringify(value) : String(value)),
  );
  deliver({
    id: randomUUID(),
    type: 'headline',
    from: jidOf(company.id),
    to: jidOf(userId),
    time: new Date(),
    content: element('event', { xmlns: XMLNS[kind] }, ...told),
  });
}

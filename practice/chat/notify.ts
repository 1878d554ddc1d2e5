import { randomUUID } from 'node:crypto';
import type { Id } from '@vorund/korvo-util';
import { XMLNS_EVENT_BASE } from '../../src/config/settings';
import { jidOf } from '../world/jid';
import { deliver } from './mailbox';
import { element, textElement } from './xml';

/** What each event tells, in the services' own names. */
export interface Notices {
  'auth#sessionreload': { subject?: string; sessionId?: string };
  'auth#sessionclose': { subject?: string; deviceCode: string };
  'pay#advice': { subject: string; enoId: Id; periodId?: Id; pabId?: Id; advicePage: object };
  'af#afnotify': {
    id: Id;
    afRequestId: Id;
    subject: string;
    transId: string;
    from_name: string;
    to_name: string;
    status_id: Id;
    status_name: string;
    approvalModuleId: string;
    /** What waits for somebody's decision. */
    msgId?: Id;
  };
  'remind#auto': { id: Id; type: Id; subject: string };
  'imail#imailnotify': { imail_id: Id; subject: string; from_pid: Id; from_jid: string; from_name: string };
  'ask#selfEntryAsk': { subject: string; summary?: string; pid: Id };
}

/** Tells a person, in the name of a company, that something happened. */
export function notify<Event extends keyof Notices>(
  { userId }: { userId: string },
  company: { id: string },
  event: Event,
  notice: Notices[Event],
) {
  if (!userId) return;
  const told = Object.entries(notice).flatMap(([name, value]) =>
    value === undefined
      ? []
      : textElement(name, typeof value === 'object' ? JSON.stringify(value) : String(value)),
  );
  deliver({
    id: randomUUID(),
    type: 'headline',
    from: jidOf(company.id),
    to: jidOf(userId),
    time: new Date(),
    content: element('event', { xmlns: `${XMLNS_EVENT_BASE}/protocol/${event}` }, ...told),
  });
}

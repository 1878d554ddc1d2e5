import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { now } from '../world/dates';
import type { Session } from '../world/sessions';

const DRAFT = 0;
const SUBMITTED = 1;

const mine = ({ company, me }: Session) => company.workEvents.filter(({ sender }) => sender === me);

/** One draft of each kind is kept; submitting takes it along. */
function keep(
  session: Session,
  status: number,
  { person, zxfjkc, ...event }: WorkEvent & Record<string, unknown>,
) {
  const { company, me } = session;
  const old = mine(session).find(
    (one) => one.event.status === DRAFT && one.event.eventType === event.eventType,
  );
  if (old) company.workEvents.splice(company.workEvents.indexOf(old), 1);
  const dataText = JSON.stringify(person ?? zxfjkc);
  const submitTime = status === SUBMITTED ? now() : undefined;
  company.workEvents.push({
    sender: me,
    event: { ...event, dataText, status, timeInsert: now(), submitTime },
  });
}

/** What employees enter about themselves. */
export const ownData = play<typeof hrApi>({
  myWorkEventListFromMe: ({ statusList }, session) =>
    mine(session)
      .map(({ event }) => event)
      .filter(({ status }) => statusList.includes(status)),
  myWorkEventDraftSave: ({ event }, session) => keep(session, DRAFT, event),
  myWorkEventSubmit: ({ event }, session) => keep(session, SUBMITTED, event),
});

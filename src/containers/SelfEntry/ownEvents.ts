import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { isToldAlike } from '@vorund/korvo-util';
import { whileBusy } from '../../components/toast';
import { perform } from '../../helpers/perform';
import { readList } from '../../helpers/read';
import { orderBy } from '../../helpers/records';
import { noteScreen } from '../../navigation/navigation';

type EventType = NonNullable<WorkEvent['eventType']>;

/** What employees enter about themselves goes to the company in one piece. */
export interface OwnEvent extends Pick<WorkEvent, 'subject' | 'abstractStr'> {
  eventType: EventType;
  /** The member of this name has what was entered. */
  person?: object;
  zxfjkc?: object;
  isB2c?: 0 | 1;
  clienttype?: number;
}

export const DRAFT = 0;
const SUBMITTED = 1;
const ACCEPTED = 2;
const REFUSED = 3;

/** Drafts, and what was submitted. */
export const readOwnEvents = () =>
  readList(hr.myWorkEventListFromMe({ statusList: [DRAFT, SUBMITTED, ACCEPTED, REFUSED] }));

const newestOf = (
  events: WorkEvent[],
  kind: EventType | undefined,
  statuses: unknown[],
  time: 'timeInsert' | 'submitTime',
) =>
  orderBy(
    events.filter(({ eventType, status }) => eventType === kind && statuses.includes(status)),
    time,
  ).at(-1);

/** The draft that an entry goes on with. */
export const draftOf = (kind: EventType | undefined, events: WorkEvent[]) =>
  newestOf(events, kind, [DRAFT], 'timeInsert');

/** What was submitted last, if it still waits: the company's own record doesn't have it yet. */
export function waitingOf(kind: EventType, events: WorkEvent[]) {
  const newest = newestOf(events, kind, [SUBMITTED, ACCEPTED], 'submitTime');
  return newest?.status === SUBMITTED ? newest : undefined;
}

/** What was entered; nothing where the service's text cannot be read. */
export function contentOf<Content extends object>({ dataText }: WorkEvent): Content | undefined {
  try {
    const content = JSON.parse(dataText ?? '');
    return typeof content === 'object' && !Array.isArray(content) ? (content ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

/** What was entered, without the notes on what of it was changed: sent once more, it is no change any longer. */
const told = ({ before, changed, ...content }: Record<string, unknown> = {}) => content;

const holds = (kept: WorkEvent, { eventType, person, zxfjkc }: OwnEvent) =>
  kept.eventType === eventType && isToldAlike(told(contentOf(kept)), told({ ...person, ...zxfjkc }));

export const saveDraft = (event: OwnEvent) =>
  perform({
    busy: '正在保存',
    action: hr.myWorkEventDraftSave({ event }),
    async arrived() {
      const events = await readOwnEvents();
      return events?.some((kept) => kept.status === DRAFT && holds(kept, event));
    },
  });

/**
 * Submits what `prepare` gives once it has read what it needs; who has left by then has given it up. Tells apart what is
 * sent by `thing`, so that a change in the form does not send twice what may have arrived.
 */
export async function submitEvent(
  prepare: () => OwnEvent | undefined | Promise<OwnEvent | undefined>,
  thing?: string,
) {
  const isStillHere = noteScreen();
  const event = await whileBusy('请稍候', async () => prepare());
  if (!event || !isStillHere()) return;
  return perform(
    {
      busy: '正在提交',
      done: '已提交',
      action: hr.myWorkEventSubmit({ event }),
      arrived: () => newestSubmission(event),
    },
    thing,
  );
}

async function newestSubmission(event: OwnEvent) {
  const events = await readOwnEvents();
  const newest = events && newestOf(events, event.eventType, [SUBMITTED, ACCEPTED, REFUSED], 'submitTime');
  if (newest && newest.status !== REFUSED && holds(newest, event)) return true;
  return events && (newest ? `最近一次提交：${newest.submitTime}` : '还没有提交过。');
}

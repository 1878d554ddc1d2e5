import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { isToldAlike } from '@vorund/korvo-util';
import { whileBusy } from '../../components/toast';
import { perform } from '../../helpers/perform';
import { readList } from '../../helpers/read';
import { noteScreen } from '../../navigation/navigation';
import { contentOf, DRAFT, REFUSED, submittedOf } from './ownChanges';

type EventType = NonNullable<WorkEvent['eventType']>;

/** What employees enter about themselves goes to the company in one piece. */
export interface OwnEvent extends Pick<WorkEvent, 'subject' | 'abstractStr'> {
  eventType: EventType;
  entry: object;
  isB2c?: 0 | 1;
  clienttype?: number;
}

/** The services know an entry by a name of its kind. */
const asSent = ({ entry, ...event }: OwnEvent) => ({
  ...event,
  ...(event.eventType === 'PERSON' ? { person: entry } : { zxfjkc: entry }),
});

/** Drafts, and what was submitted, refused or accepted: of one kind, or all. */
export async function readOwnEvents(kind?: EventType) {
  const events = await readList(hr.myWorkEventListFromMe({ statusList: [0, 1, 2, 3] }));
  return kind ? events?.filter(({ eventType }) => eventType === kind) : events;
}

/** Whether an event has what was entered. Its changes don't count: sent once more, they are none any longer. */
const holds = (kept: WorkEvent, { entry }: OwnEvent) =>
  isToldAlike({ ...contentOf(kept), before: null }, { ...entry, before: null });

export const saveDraft = (event: OwnEvent) =>
  perform({
    busy: '正在保存',
    action: hr.myWorkEventDraftSave({ event: asSent(event) }),
    async arrived() {
      const events = await readOwnEvents(event.eventType);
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
      action: hr.myWorkEventSubmit({ event: asSent(event) }),
      arrived: () => newestSubmission(event),
    },
    thing,
  );
}

async function newestSubmission(event: OwnEvent) {
  const events = await readOwnEvents(event.eventType);
  const newest = events && submittedOf(events).at(-1);
  if (newest && newest.status !== REFUSED && holds(newest, event)) return true;
  return events && (newest ? `最近一次提交：${newest.submitTime}` : '还没有提交过。');
}

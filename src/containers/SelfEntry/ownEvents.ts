import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { isSame } from '@vorund/korvo-util';
import { perform } from '../../helpers/perform';
import { readList } from '../../helpers/read';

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

/** Drafts, and what was submitted. */
export const readOwnEvents = () => readList(hr.myWorkEventListFromMe({ statusList: [DRAFT, 1, 2, 3] }));

/** One draft of each type waits for its employee. */
export const draftOf = (eventType: EventType, events: WorkEvent[] = []) =>
  events.find((event) => event.eventType === eventType && event.status === DRAFT);

/** What was entered; nothing where the service's text cannot be read. */
export function contentOf<Content extends object>({ dataText }: WorkEvent): Content | undefined {
  try {
    const content = JSON.parse(dataText ?? '');
    return typeof content === 'object' && !Array.isArray(content) ? (content ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

export const saveDraft = (event: OwnEvent) =>
  perform({
    busy: '正在保存',
    action: hr.myWorkEventDraftSave({ event }),
    async arrived() {
      const events = await readOwnEvents();
      const kept = draftOf(event.eventType, events);
      return events && isSame(kept && contentOf(kept), event.person ?? event.zxfjkc);
    },
  });

/** Tells apart what is sent by `thing`, so that a change in the form does not send twice what may have arrived. */
export const submitEvent = (event: OwnEvent, thing?: string) =>
  perform(
    {
      busy: '正在提交',
      done: '已提交',
      action: hr.myWorkEventSubmit({ event }),
      arrived: () => newestSubmission(event.eventType),
    },
    thing,
  );

async function newestSubmission(eventType: EventType) {
  const events = await readOwnEvents();
  const times = events
    ?.filter((event) => event.eventType === eventType && event.status !== DRAFT)
    .map(({ submitTime = '' }) => submitTime)
    .sort();
  return times && (times.length ? `最近一次提交：${times.at(-1)}` : '还没有提交过。');
}

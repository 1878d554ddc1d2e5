import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { type Id, isSame } from '@vorund/korvo-util';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { now } from '../world/dates';
import { sendMail } from '../world/mails';
import { fileOf } from '../world/personFile';
import { ADMINISTRATOR } from '../world/roles';
import type { Session } from '../world/sessions';
import { rename } from './personEdits';
import { ownSummary } from './persons';

const DRAFT = 0;
const SUBMITTED = 1;
const ACCEPTED = 2;

type Entered = WorkEvent & { person?: PersonSummary; zxfjkc?: { year?: number } };

const PARTS: Record<Exclude<keyof PersonSummary, 'pid' | 'name' | 'attachments'>, string> = {
  basic: '基本信息',
  birth: '出生信息',
  address: '联系信息',
  edus: '学历教育',
  linkMans: '联系人',
  physiology: '生理信息',
  bankAccounts: '银行账号',
  pictures: '复印件',
};

const mine = ({ company, me }: Session) => company.workEvents.filter(({ sender }) => sender === me);

/** What was entered, in a line: the parts in which it differs from the records. */
function abstractOf(session: Session, { person, zxfjkc }: Entered) {
  if (!person) return `${zxfjkc?.year ?? ''}年度`;
  const known = ownSummary(session);
  const parts = Object.keys(PARTS) as (keyof typeof PARTS)[];
  const changed = parts.filter((part) => !isSame(person[part], known[part])).map((part) => PARTS[part]);
  return changed.length ? `修改了${changed.join('、')}` : '没有改动';
}

/** One draft of each kind is kept; submitting takes it along. */
function keep(session: Session, status: number, entered: Entered) {
  const { company, me } = session;
  const { person, zxfjkc, ...event } = entered;
  const old = mine(session).find(
    (one) => one.event.status === DRAFT && one.event.eventType === event.eventType,
  );
  if (old) company.workEvents.splice(company.workEvents.indexOf(old), 1);
  const kept = {
    ...event,
    status,
    abstractStr: abstractOf(session, entered),
    dataText: JSON.stringify(person ?? zxfjkc),
    timeInsert: now(),
    submitTime: status === DRAFT ? undefined : now(),
  };
  company.workEvents.push({ sender: me, event: kept });
  return kept;
}

/** What people tell of themselves goes into the records at once: nobody is there to look it through. */
function record(session: Session, { basic, birth, address, physiology, ...lists }: PersonSummary) {
  const { company, me } = session;
  const file = fileOf(company, me);
  const putFirst = <Version>(versions: Version[], told?: Version) => {
    if (told && Object.keys(told).length) versions[0] = { ...versions[0], ...told };
  };
  const withIds = <Entry extends { id?: Id }>(entries: Entry[] | null | undefined) =>
    (entries ?? []).map((entry) => ({ ...entry, id: entry.id ?? company.newId() }));
  putFirst(file.basics, basic);
  putFirst(file.addresses, address);
  putFirst(file.physiologies, physiology);
  Object.assign(file.identity, birth);
  file.edus = withIds(lists.edus);
  file.linkmen = withIds(lists.linkMans).map((one) => ({ ...one, pid: one.pid ?? company.newId() }));
  file.accounts = withIds(lists.bankAccounts);
  file.copies = (lists.pictures ?? []).map(({ fileId, pictureTypeId, file: { path, ...copy } }) => ({
    ...copy,
    id: fileId,
    pictureTypeId,
  }));
  if (address?.mobile) me.mobile = address.mobile;
  if (basic) rename(session, me, basic);
}

/** What employees enter about themselves. Who keeps the records is told of what is submitted. */
export const ownData = play<typeof hrApi>({
  myWorkEventListFromMe: ({ statusList }, session) =>
    mine(session)
      .map(({ event }) => event)
      .filter(({ status }) => statusList.includes(status)),
  myWorkEventDraftSave: ({ event }, session) => void keep(session, DRAFT, event),
  myWorkEventSubmit({ event }, session) {
    const { company, me } = session;
    const { abstractStr, subject = '' } = keep(session, event.person ? ACCEPTED : SUBMITTED, event);
    const keepers = company.employees.filter(({ roles }) => roles.includes(ADMINISTRATOR));
    sendMail(company, me, { subject, content: abstractStr }, keepers);
    if (event.person) record(session, event.person);
  },
});

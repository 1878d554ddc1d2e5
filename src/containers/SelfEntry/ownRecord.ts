import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import { isSame } from '@vorund/korvo-util';
import { read } from '../../helpers/read';
import { listOf } from '../../helpers/records';
import { contentOf, draftOf, readOwnEvents, waitingOf } from './ownEvents';

const PARTS = [
  'basic',
  'birth',
  'address',
  'edus',
  'linkMans',
  'physiology',
  'bankAccounts',
  'pictures',
] as const;

/** Who somebody is, with the names of the parts that are the employee's own. The others are the company's. */
export interface OwnRecord extends PersonSummary {
  changed?: (typeof PARTS)[number][];
}

/**
 * What the company knows by now, with what was entered since: what still waits, and the newest draft unless something
 * else is given. Nothing after a failure: what is entered would replace what could not be read.
 */
export async function readOwnRecord(given?: OwnRecord): Promise<OwnRecord | undefined> {
  const [events, answer] = await Promise.all([
    readOwnEvents(),
    read(hr.personSummaryGet({ context: 'self' })),
  ]);
  if (!events || !answer) return;
  const [waiting, draft] = [waitingOf('PERSON', events), draftOf('PERSON', events)].map(
    (event) => event && contentOf<OwnRecord>(event),
  );
  return [waiting, given ?? draft].reduce(withEntered, answer.data ?? {});
}

/** An entry carries the whole record, of which only the changed parts count. Where it doesn't name them, all do. */
function withEntered(known: OwnRecord, entered?: OwnRecord): OwnRecord {
  if (!entered) return known;
  const own = PARTS.filter((part) => entered.changed?.includes(part) ?? true);
  return {
    ...known,
    ...Object.fromEntries(own.map((part) => [part, entered[part]])),
    changed: PARTS.filter((part) => own.includes(part) || known.changed?.includes(part)),
  };
}

/** The record as it is kept and sent, as a whole: what is missing here would be lost. */
export const wholeOf = (person: OwnRecord, opened = person): OwnRecord => ({
  name: person.basic?.name,
  pid: person.basic?.pid,
  basic: person.basic,
  birth: person.birth,
  address: person.address,
  edus: listOf(person.edus),
  linkMans: listOf(person.linkMans),
  physiology: person.physiology ?? {},
  bankAccounts: listOf(person.bankAccounts),
  pictures: listOf(person.pictures),
  attachments: [],
  changed: PARTS.filter((part) => opened.changed?.includes(part) || !isSame(person[part], opened[part])),
});

/** What goes to the company: what was entered, and the rest as it is by now. Nothing where that could not be read. */
export async function submissionOf(entered?: OwnRecord): Promise<OwnRecord | undefined> {
  const person = await readOwnRecord(entered);
  if (!person) return;
  const { basic, birth, address } = person;
  return { ...wholeOf(person), basic: basic ?? {}, birth: birth ?? {}, address: address ?? {} };
}

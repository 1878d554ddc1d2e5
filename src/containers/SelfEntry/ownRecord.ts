import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import { type Id, isToldAlike } from '@vorund/korvo-util';
import { ontoNewest } from '../../helpers/ontoNewest';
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

/** Who somebody is, with the parts that the employee has changed as they were before. The others are the company's. */
interface OwnRecord extends PersonSummary {
  before?: Partial<Record<(typeof PARTS)[number], object | null>>;
}

export interface Entered {
  company: PersonSummary;
  /** What the company knows by now, and what still waits for it. */
  known: PersonSummary;
  /** The same with what was entered since. */
  person: PersonSummary;
}

/**
 * Goes on with the newest draft, unless something else is given. Nothing after a failure: what is entered would replace
 * what could not be read.
 */
export async function readOwnRecord(given?: OwnRecord): Promise<Entered | undefined> {
  const [events, answer] = await Promise.all([
    readOwnEvents(),
    read(hr.personSummaryGet({ context: 'self' })),
  ]);
  if (!events || !answer) return;
  const [waiting, draft] = [waitingOf('PERSON', events), draftOf('PERSON', events)].map(
    (event) => event && contentOf<OwnRecord>(event),
  );
  const company = answer.data ?? {};
  const known = withEntered(company, waiting);
  return { company, known, person: withEntered(known, given ?? draft) };
}

/** Copies go by their files. */
const idOf = ({ id, fileId }: { id?: Id; fileId?: Id }) => id ?? fileId;

/** An entry carries the whole record, of which only what was changed counts. Where it doesn't tell that, all does. */
function withEntered(known: PersonSummary, entered?: OwnRecord): PersonSummary {
  if (!entered) return known;
  const { before } = entered;
  const own = PARTS.filter((part) => !before || part in before).map((part) => [
    part,
    before ? ontoNewest(known[part], before[part], entered[part] ?? {}, idOf) : entered[part],
  ]);
  return { ...known, ...Object.fromEntries(own) };
}

/** The record as it is kept and sent, as a whole: what is missing here would be lost. */
export const wholeOf = ({ known, person }: Pick<Entered, 'known' | 'person'>): OwnRecord => ({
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
  before: Object.fromEntries(
    PARTS.filter((part) => !isToldAlike(person[part], known[part])).map((part) => [
      part,
      known[part] ?? null,
    ]),
  ),
});

/** What goes to the company: what was entered, and the rest as it is by now. Nothing where that could not be read. */
export async function submissionOf(entered?: OwnRecord): Promise<OwnRecord | undefined> {
  const read = await readOwnRecord(entered);
  if (!read) return;
  const { basic, birth, address } = read.person;
  // What waits already goes along: this is what the next entry will go on with.
  const whole = wholeOf({ known: read.company, person: read.person });
  return { ...whole, basic: basic ?? {}, birth: birth ?? {}, address: address ?? {} };
}

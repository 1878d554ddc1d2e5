import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import { type Id, isSame } from '@vorund/korvo-util';
import { read } from '../../helpers/read';
import { listOf } from '../../helpers/records';
import type { Version } from '../../shared/records/versions';
import { changedParts, type Entry, type Replayed, replay } from './ownChanges';
import { readOwnEvents } from './ownEvents';

/** Copies of papers go by their files. */
const idOf = ({ id, fileId }: { id?: Id; fileId?: Id }) => id ?? fileId;

/** Goes on with the draft, unless something else is given. Nothing after a failure: it would be taken for an empty record. */
export async function readOwnRecord(
  given?: Entry<PersonSummary>,
): Promise<Replayed<PersonSummary> | undefined> {
  const [events, answer] = await Promise.all([
    readOwnEvents('PERSON'),
    read(hr.personSummaryGet({ context: 'self' })),
  ]);
  return events && answer && replay(answer.data ?? {}, events, given, idOf);
}

const undated = <Part extends Version>(part?: Part) =>
  part && { ...part, dateFrom: undefined, dateTo: undefined };

/** A change doesn't begin on the first day of what it replaces. One that has been put right is none. */
const undatedIfChanged = <Part extends Version>(before?: Part, part?: Part) =>
  isSame(undated(before), undated(part)) ? before : undated(part);

/** The record as it is kept, as a whole: what is missing here would be lost. */
export function personEntry(known: PersonSummary, entered: PersonSummary): Entry<PersonSummary> {
  const person = {
    ...entered,
    basic: undatedIfChanged(known.basic, entered.basic),
    address: undatedIfChanged(known.address, entered.address),
    physiology: undatedIfChanged(known.physiology, entered.physiology),
  };
  return {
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
    before: changedParts(known, person),
  };
}

/** What goes to the company: what was entered, and the rest as it is by now. Nothing where that could not be read. */
export async function personToSubmit(given?: Entry<PersonSummary>) {
  const read = await readOwnRecord(given);
  if (!read) return;
  const entry = personEntry(read.known, read.entered);
  const { basic, birth, address } = entry;
  return { ...entry, basic: basic ?? {}, birth: birth ?? {}, address: address ?? {} };
}

import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { Deductions } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Choice, Id } from '@vorund/korvo-util';
import { read } from '../../../helpers/read';
import { changedParts, contentOf, draftOf, type Entry, openSubmissionsOf, replay } from '../ownChanges';
import { readOwnEvents } from '../ownEvents';
import { filledIn } from './filledIn';

/** A declaration as it is kept and sent, with whose it is. */
interface Declared extends Deductions {
  pid?: Id;
  enoId?: Id;
}

/** What an employee declares for one year. */
export interface Declaration {
  year: number;
  /** Those that can be declared. */
  years: number[];
  /** What the company has, with what was submitted since. */
  known: Deductions;
  /** The same with the draft: what a later opening begins with. */
  kept: Deductions;
  /** What this one begins with. */
  declared: Deductions;
  isDraft: boolean;
  /** The year of a draft that has to go when this one is saved or submitted: services keep one. */
  replaced?: number;
}

export interface Wanted {
  year?: number;
  /** Begins with what the company has, without what was submitted since. */
  isFiled?: boolean;
}

export const thisYear = () => new Date().getFullYear();

/** The years that the company has something of, the newest first; nothing after a failure. */
export async function readYears() {
  const answer = await read(payroll.taxZxfjkcYearListGet({ context: 'self' }));
  const years = answer && (Array.isArray(answer.data) ? answer.data : []);
  return years?.map(Number).sort((one, other) => other - one);
}

/** The year of a declaration; none where it cannot be read. */
function yearOf(event?: WorkEvent) {
  const declared = event && contentOf<Deductions>(event);
  return declared && (Number(declared.year) || thisYear());
}

/** Goes on with the draft of a year, unless something else is given. Nothing after a failure: saving would undo it all. */
export async function readDeclaration(
  wanted: Wanted,
  given?: Entry<Declared>,
): Promise<Declaration | undefined> {
  const [events, filed] = await Promise.all([readOwnEvents('ZXFJKC'), readYears()]);
  if (!events || !filed) return;
  const draftYear = yearOf(draftOf(events));
  const year = wanted.year ?? draftYear ?? yearOf(openSubmissionsOf(events).at(-1)) ?? filed[0] ?? thisYear();
  const years = [...new Set([thisYear(), ...filed, ...events.flatMap((one) => yearOf(one) ?? [])])];

  const company = await readFiled(year, filed);
  if (!company) return;
  const ofYear = events.filter((one) => yearOf(one) === year);
  const draft = draftOf(ofYear);
  const { known, entered } = replay<Deductions>(company, ofYear, given);
  const begun = wanted.isFiled ? replay<Deductions>(company, draft ? [draft] : []).entered : entered;
  return {
    year,
    years: years.sort((one, other) => other - one),
    known: filledIn(known),
    kept: filledIn(entered),
    declared: filledIn(begun),
    isDraft: Boolean(draft),
    replaced: draft ? undefined : draftYear,
  };
}

async function readFiled(year: number, filed: number[]): Promise<Deductions | undefined> {
  if (!filed.includes(year)) return {};
  const answer = await read(payroll.taxZxfjkcGet({ context: 'self', year }));
  return answer && (answer.data ?? {});
}

/** The ids that the service takes as numbers. Pickers give texts. */
const NUMBERS = ['idTypeId', 'regionId', 'familyRelationId', 'eduStageId', 'eduRegionId'];

const numberOf = (id: unknown) => (typeof id === 'string' && Number(id) ? Number(id) : id);

function inNumbers(member: string, value: unknown) {
  if (member === 'eduRegion' && value) {
    const region = value as Choice<'country'>;
    return { ...region, countryId: numberOf(region.countryId) };
  }
  return NUMBERS.includes(member) ? numberOf(value) : value;
}

type Changed = Pick<Declaration, 'year' | 'known' | 'declared'>;

/** All that is filled in, as it is kept, with whose it is. */
export function declarationEntry(
  { year, known, declared }: Changed,
  { pid, enoId }: Pick<Declared, 'pid' | 'enoId'>,
): Entry<Declared> {
  const whole = filledIn(declared);
  const before = changedParts(known, whole);
  return { ...JSON.parse(JSON.stringify(whole), inNumbers), pid, enoId, year, before };
}

/** What goes to the company: what was declared, and the rest as it is by now. Nothing where that could not be read. */
export async function declarationToSubmit(given: Entry<Declared>) {
  const declaration = await readDeclaration({ year: Number(given.year) || thisYear() }, given);
  return declaration && declarationEntry(declaration, given);
}

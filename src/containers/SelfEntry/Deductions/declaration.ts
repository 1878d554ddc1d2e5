import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { Deductions } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { type Choice, type Id, isToldAlike } from '@vorund/korvo-util';
import { read } from '../../../helpers/read';
import { contentOf, draftOf, readOwnEvents, waitingOf } from '../ownEvents';
import { filledIn } from './filledIn';

/** A declaration as it is kept and sent: as a whole, with the names of what was changed. The rest is the company's. */
interface Declared extends Deductions {
  pid?: Id;
  enoId?: Id;
  changed?: string[];
}

/** What an employee declares for one year. */
export interface Declaration {
  year: number;
  /** Those that can be declared. */
  years: number[];
  company: Deductions;
  /** What the company has, and what still waits for it. */
  known: Deductions;
  /** The same with what was entered since. */
  declared: Deductions;
  isDraft: boolean;
  /** Something else was submitted and still waits: it replaces this, unless this is submitted too. */
  isToBeSent: boolean;
  /** The year of a draft that has to go when this one is saved or submitted: services keep one. */
  replaced?: number;
}

export interface Wanted {
  year?: number;
  /** As the company has it, also where something was submitted since. */
  isFiled?: boolean;
}

export const thisYear = () => new Date().getFullYear();

/** The years that the company has something of, the newest first; nothing after a failure. */
export async function readYears() {
  const answer = await read(payroll.taxZxfjkcYearListGet({ context: 'self' }));
  const years = answer && (Array.isArray(answer.data) ? answer.data : []);
  return years?.map(Number).sort((one, other) => other - one);
}

/** The year of a declaration; none of what is another event, or cannot be read. */
function yearOf(event?: WorkEvent) {
  const declared = event?.eventType === 'ZXFJKC' && contentOf<Deductions>(event);
  return declared ? Number(declared.year) || thisYear() : undefined;
}

/**
 * What the company has of a year, with what was submitted and still waits, and with the draft unless something else is
 * given. Nothing after a failure: saving would undo it all.
 */
export async function readDeclaration(wanted: Wanted, given?: Declared): Promise<Declaration | undefined> {
  const [events, filed] = await Promise.all([readOwnEvents(), readYears()]);
  if (!events || !filed) return;
  const declarations = events.filter(yearOf);
  const draftYear = yearOf(draftOf('ZXFJKC', declarations));
  const year =
    wanted.year ?? draftYear ?? yearOf(waitingOf('ZXFJKC', declarations)) ?? filed[0] ?? thisYear();
  const years = [...new Set([thisYear(), ...filed, ...declarations.map((one) => yearOf(one) ?? year)])];

  const company = await readFiled(year, filed);
  if (!company) return;
  const ofYear = declarations.filter((one) => yearOf(one) === year);
  const draft = draftOf('ZXFJKC', ofYear);
  const waiting = waitingOf('ZXFJKC', ofYear);
  const known = withDeclared(company, waiting && contentOf<Declared>(waiting));
  const entered = given ?? (draft && contentOf<Declared>(draft));
  return {
    year,
    years: years.sort((one, other) => other - one),
    company: filledIn(company),
    known: filledIn(known),
    declared: filledIn(withDeclared(wanted.isFiled ? company : known, entered)),
    isDraft: Boolean(draft),
    isToBeSent: Boolean(wanted.isFiled && waiting),
    replaced: draft ? undefined : draftYear,
  };
}

/** Where a declaration doesn't tell what was changed, all was. */
function withDeclared(known: Deductions, entered?: Declared): Deductions {
  if (!entered?.changed) return entered ?? known;
  const changed = entered.changed.map((member) => [member, entered[member as keyof Deductions]]);
  return { ...known, ...Object.fromEntries(changed) };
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

/** All that is filled in, with whose it is. */
export function wholeOf({ year, known, declared }: Changed, { pid, enoId }: Pick<Declared, 'pid' | 'enoId'>) {
  const whole = filledIn(declared);
  const members = Object.keys({ ...known, ...whole }) as (keyof Deductions)[];
  return {
    ...JSON.parse(JSON.stringify(whole), inNumbers),
    ...{ pid, enoId, year },
    changed: members.filter((member) => !isToldAlike(known[member], whole[member])),
  } as Declared;
}

/** What goes to the company: what was declared, and the rest as it is by now. Nothing where that could not be read. */
export async function declarationOf(entered: Declared): Promise<Declared | undefined> {
  const declaration = await readDeclaration({ year: Number(entered.year) || thisYear() }, entered);
  // What waits already goes along: this is what the next declaration will go on with.
  return declaration && wholeOf({ ...declaration, known: declaration.company }, entered);
}

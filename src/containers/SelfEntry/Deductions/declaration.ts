import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { Deductions } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Choice } from '@vorund/korvo-util';
import { read } from '../../../helpers/read';
import { contentOf, draftOf, type OwnEvent, readOwnEvents, waitingOf } from '../ownEvents';
import { filledIn } from './filledIn';

/** What an employee declares for one year. */
export interface Declaration {
  year: number;
  /** Those that can be declared. */
  years: number[];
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
 * The draft of a year, else what was submitted and still waits, else what the company has. Nothing after a failure:
 * saving would undo it all.
 */
export async function readDeclaration(wanted: Wanted): Promise<Declaration | undefined> {
  const [events, filed] = await Promise.all([readOwnEvents(), readYears()]);
  if (!events || !filed) return;
  const declarations = events.filter(yearOf);
  const draftYear = yearOf(draftOf('ZXFJKC', declarations));
  const year =
    wanted.year ?? draftYear ?? yearOf(waitingOf('ZXFJKC', declarations).at(-1)) ?? filed[0] ?? thisYear();
  const years = [...new Set([thisYear(), ...filed, ...declarations.map((one) => yearOf(one) ?? year)])];

  const ofYear = declarations.filter((one) => yearOf(one) === year);
  const draft = draftOf('ZXFJKC', ofYear);
  const waiting = waitingOf('ZXFJKC', ofYear).at(-1);
  const entered = draft ?? (wanted.isFiled ? undefined : waiting);
  const declared = entered ? contentOf<Deductions>(entered) : await readFiled(year, filed);
  return (
    declared && {
      year,
      years: years.sort((one, other) => other - one),
      declared: filledIn(declared),
      isDraft: Boolean(draft),
      isToBeSent: Boolean(waiting && !entered),
      replaced: draft ? undefined : draftYear,
    }
  );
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

/** What goes to the company: all that is filled in, with whose it is. */
export function eventOf(declared: Deductions, year: number, session?: Session | null): OwnEvent {
  return {
    eventType: 'ZXFJKC',
    subject: `${year}年${session?.fullname ?? ''}个税专项附加扣除信息变更申请`,
    zxfjkc: {
      ...JSON.parse(JSON.stringify(filledIn(declared)), inNumbers),
      pid: session?.pid,
      enoId: session?.enoId,
      year,
    },
  };
}

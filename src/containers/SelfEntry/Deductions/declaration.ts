import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { Deductions } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { read } from '../../../helpers/read';
import { contentOf, draftOf, type OwnEvent, readOwnEvents } from '../ownEvents';
import { filledIn } from './filledIn';

/** What an employee declares for one year. */
export interface Declaration {
  year: number;
  /** Those that can be declared; none beside a draft, which keeps its own. */
  years: number[];
  declared: Deductions;
}

export const thisYear = () => new Date().getFullYear();

/** The years that the company has something of, the newest first; nothing after a failure. */
export async function readYears() {
  const answer = await read(payroll.taxZxfjkcYearListGet({ context: 'self' }));
  const years = answer && (Array.isArray(answer.data) ? answer.data : []);
  return years?.map(Number).sort((one, other) => other - one);
}

/** The draft that waits, or else what the company has of a year. Nothing after a failure: saving would undo it all. */
export async function readDeclaration(chosen?: number): Promise<Declaration | undefined> {
  const events = await readOwnEvents();
  if (!events) return;
  const draft = draftOf('ZXFJKC', events);
  const declared = draft && contentOf<Deductions>(draft);
  if (declared) return { year: Number(declared.year) || thisYear(), years: [], declared: filledIn(declared) };

  const filed = await readYears();
  if (!filed) return;
  const year = chosen ?? filed[0] ?? thisYear();
  const years = [...new Set([thisYear(), ...filed])].sort((one, other) => other - one);
  if (!filed.includes(year)) return { year, years, declared: {} };
  const answer = await read(payroll.taxZxfjkcGet({ context: 'self', year }));
  return answer && { year, years, declared: filledIn(answer.data) };
}

/** What goes to the company: all that is filled in, with whose it is. */
export function eventOf(declared: Deductions, year: number, session?: Session | null): OwnEvent {
  return {
    eventType: 'ZXFJKC',
    subject: `${year}年${session?.fullname ?? ''}个税专项附加扣除信息变更申请`,
    zxfjkc: { ...filledIn(declared), pid: session?.pid, enoId: session?.enoId, year },
  };
}

import { randomUUID } from 'node:crypto';
import type { ReportDraft } from '@vorund/korvo-exp-model/lib/records/report';
import { Refusal, sessionInvalid } from '../refusal';
import type { Company, Employee, FiledReport } from './company';
import type { Role } from './roles';
import type { User } from './worlds';

/** One sign-in of one person, and the company and the role that they chose for it. */
export class Session {
  readonly id = randomUUID();
  chosenCompany?: Company;
  role?: Role;
  /** The expense report that is open for editing, and its edited state. */
  openReport?: { report: FiledReport; draft: ReportDraft };
  /** The service's own address, as the client last called it. */
  origin = '';
  private readonly askedOnce = new Set<string>();

  constructor(readonly user: User) {}

  get company(): Company {
    if (!this.chosenCompany) throw new Refusal('请先选择企业');
    return this.chosenCompany;
  }

  /** Every other time. */
  isAskedAgain(operation: string) {
    if (this.askedOnce.delete(operation)) return true;
    this.askedOnce.add(operation);
    return false;
  }

  fileAddress(id: string, name: string) {
    return `${this.origin}/api/oss/file/${id}/${encodeURIComponent(name)}`;
  }

  /** The signed-in person in the chosen company. */
  get me() {
    const me = this.company.employees.find(({ userId }) => userId === this.user.userId);
    if (!me) throw new Refusal('您已不在该企业中');
    return me;
  }
}

const sessions = new Map<string, Session>();

export function beginSession(user: User): string {
  const session = new Session(user);
  sessions.set(session.id, session);
  return session.id;
}

/** Whoever works in a role that is taken from them goes on in another one, if there is any. */
export function withdrawRole(company: Company, { userId, roles }: Employee, role: Role) {
  for (const session of sessions.values())
    if (session.user.userId === userId && session.chosenCompany === company && session.role === role)
      session.role = roles[0];
}

export const endSession = ({ id }: Session) => sessions.delete(id);

export const findSession = (id: unknown) => sessions.get(String(id));

export function sessionOf(id: unknown): Session {
  const session = findSession(id);
  if (!session) throw sessionInvalid();
  return session;
}

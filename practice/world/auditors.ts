import type { ParticipantList } from '@vorund/korvo-exp-model/lib/records/approval';
import type { Company, Employee } from './company';
import { ADMINISTRATOR } from './roles';

/** The steps in which a company checks what its approvers have let pass: reports, and advances. */
export const REPORT_AUDIT = 'EXP-1-2-1-1';
const ADVANCE_AUDIT = 'CASH-1-2-1-1';

const named = (people: Employee[]): ParticipantList => ({
  listSourceId: '1',
  objects: people.map(({ userId, fullname }) => ({
    objectId: userId,
    objectName: fullname,
    objectTypeId: 'plf_user',
  })),
});

export function nameAuditors({ auditSteps, employees }: Company) {
  const administrators = employees.filter(({ roles }) => roles.includes(ADMINISTRATOR));
  for (const step of [REPORT_AUDIT, ADVANCE_AUDIT]) auditSteps[step] = named(administrators);
}

/** A service takes the ids alone, and knows the names itself. */
export function setAuditors(company: Company, step: string, { objects }: ParticipantList) {
  const { auditSteps, employees } = company;
  const ids = (objects ?? []).map(({ objectId }) => String(objectId));
  auditSteps[step] = named(employees.filter(({ userId }) => ids.includes(userId)));
  const isComplete = [REPORT_AUDIT, ADVANCE_AUDIT].every((one) => auditSteps[one]?.objects?.length);
  if (isComplete) company.completeExpenseInitSetup = 1;
}

export const reportAuditor = ({ auditSteps, employees }: Company) =>
  employees.find(({ userId }) => userId && userId === auditSteps[REPORT_AUDIT]?.objects?.[0]?.objectId);

import { account } from './areas/account';
import { addressBook } from './areas/addressBook';
import { approvals } from './areas/approvals';
import { company, companyWithoutSession } from './areas/company';
import { contracts } from './areas/contracts';
import { deductions } from './areas/deductions';
import { dictionaryLists } from './areas/dictionaries';
import { employment } from './areas/employment';
import { expenses } from './areas/expenses';
import { feedback } from './areas/feedback';
import { storage } from './areas/files';
import { mail } from './areas/mail';
import { organisation } from './areas/organisation';
import { ownData } from './areas/ownData';
import { pay } from './areas/pay';
import { dataTypes, payColumns } from './areas/payColumns';
import { paySheets, tasks } from './areas/paySheets';
import { personEdits } from './areas/personEdits';
import { persons } from './areas/persons';
import { platform } from './areas/platform';
import { profiles } from './areas/profiles';
import { punching } from './areas/punching';
import { registration } from './areas/registration';
import { auditSteps } from './areas/reportAudits';
import { salaryRecords } from './areas/salaries';
import { signIn, signInWithoutSession } from './areas/signIn';
import { tax } from './areas/tax';
import { time } from './areas/time';
import { timeGroups, workplaceNetworks } from './areas/timeGroups';
import { timeReports } from './areas/timeReports';
import { userRoles } from './areas/userRoles';
import type { Played } from './play';

/** Everything that is played, by the last step of its service's host. */
export const SERVICES: Record<string, Played> = {
  auth: { ...signInWithoutSession, ...signIn, ...companyWithoutSession, ...company },
  hr: {
    ...account,
    ...addressBook,
    ...deductions,
    ...dictionaryLists,
    ...approvals,
    ...auditSteps,
    ...feedback,
    ...mail,
    ...organisation,
    ...ownData,
    ...persons,
    ...personEdits,
    ...employment,
    ...contracts,
    ...profiles,
    ...registration,
    ...salaryRecords,
    ...tax,
    ...dataTypes,
    ...tasks,
    ...userRoles,
    ...workplaceNetworks,
  },
  payroll: { ...pay, ...paySheets, ...payColumns },
  exp: expenses,
  time: { ...time, ...punching, ...timeReports, ...timeGroups },
  oss: storage,
  pm: platform,
};

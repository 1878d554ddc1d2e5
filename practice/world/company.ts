import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { ParticipantList, Postil } from '@vorund/korvo-exp-model/lib/records/approval';
import type { Receipt, Recognition } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { ReportDraft } from '@vorund/korvo-exp-model/lib/records/report';
import type {
  FeedbackCriterion,
  FeedbackLine,
  FeedbackMission,
} from '@vorund/korvo-hr-model/lib/records/feedback';
import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import type { Punch } from '@vorund/korvo-time-model/lib/records/punch';
import type { TimeAsk } from '@vorund/korvo-time-model/lib/records/timeAsk';
import { PAY_SHEETS } from './payElements';
import type { Role } from './roles';

/** Every list of a company is joined by id, as the services do it. */
export interface Named {
  id: string;
  name: string;
}

export interface Org extends Named {
  code?: string;
  nameShort?: string;
  /** Without one a unit has no place in the tree yet, unless it is the topmost. */
  parentId?: string;
}

export interface Job extends Named {
  code?: string;
  gradeId?: string;
  orgId?: string;
  managerLevelId?: string;
  supervisorEnoId?: string;
}

export interface Position extends Named {
  code?: string;
  nameShort?: string;
  orgId: string;
  jobId?: string;
}

export interface Grade extends Named {
  /** A row of the code table "code_grade_series". */
  gradeSeriesId: string;
  levelSeq: number;
  maxSteps: number;
  timeSealed?: string;
}

interface Location extends Named {
  address: string;
}

/** A person and the employment that they have here. */
export interface Employee {
  pid: string;
  enoId: string;
  /** Empty for a person who has no account, or has left the company with it. */
  userId: string;
  /** The number on the badge. */
  pno: string;
  fullname: string;
  genderId: string;
  mobile: string;
  orgId: string;
  jobId: string;
  posId: string;
  locationId: string;
  roles: Role[];
  /** The first day of who has come lately. */
  since?: string;
}

export interface Mail {
  id: string;
  subject: string;
  content: string;
  fromName: string;
  sendTime: string;
}

export interface Step {
  id: string;
  approver: Employee;
  /** The company checks what its approvers have let pass. */
  isAudit?: boolean;
  decision?: {
    /** 2: approved; 3: denied. */
    statusId: 2 | 3;
    processTime: string;
    comment?: string;
  };
}

/** Somebody's application on its way through the approvers, one after the other. */
export interface ApprovalRequest {
  id: string;
  transId: TransId;
  /** What is applied for: a time request, an expense report ... */
  objectId: string;
  subject: string;
  summary: string;
  applicant: Employee;
  timeInsert: string;
  steps: Step[];
  reviewers: Employee[];
  isWithdrawn?: boolean;
}

export interface FiledTimeAsk {
  id: string;
  ask: TimeAsk;
  /** Whom it is for, beside the applicant. */
  enoIds: string[];
  request: ApprovalRequest;
}

/** What its approvers read and nobody changes: a business trip, an advance, a pay sheet, a new salary. */
export interface FiledDocument {
  content: object;
  request: ApprovalRequest;
}

interface KeptLine extends FeedbackLine {
  from: Employee;
  to: Employee;
}

/** Colleagues who score each other. */
export interface KeptMission {
  head: FeedbackMission['head'];
  criteria: FeedbackCriterion[];
  lines: KeptLine[];
}

export interface KeptReceipt {
  owner: Employee;
  receipt: Receipt;
}

export interface RunningRecognition extends Recognition {
  id: string;
  /** How often a client still hears that people are at work on it. */
  answersToWait: number;
}

export interface FiledReport {
  id: string;
  reporter: Employee;
  content: ReportDraft;
  /** What was said to it, beside the decisions. */
  postils: Postil[];
  /** Once it was submitted. */
  request?: ApprovalRequest;
}

interface Registration extends Named {
  regTime: string;
  regUserMobile: string;
  regionId: string;
  /** 1 once the company has set up its expenses. */
  completeExpenseInitSetup: 0 | 1;
}

export interface Company extends Registration {
  /** One run of numbers for all records, so that ids of different kinds never pass for one another. */
  newId(): string;
  /** What the company has decided about itself, by the names that clients ask for. */
  options: Record<string, unknown>;
  orgs: Org[];
  jobs: Job[];
  positions: Position[];
  grades: Grade[];
  locations: Location[];
  employees: Employee[];
  /** People who ask to join. */
  applications: { mobile: string; fullname: string }[];
  mails: Mail[];
  /** The newest first. */
  requests: ApprovalRequest[];
  timeAsks: FiledTimeAsk[];
  documents: FiledDocument[];
  punches: (Punch & { id: string })[];
  feedback: KeptMission[];
  /** What people have sent in about themselves. */
  workEvents: { sender: Employee; event: WorkEvent }[];
  receipts: KeptReceipt[];
  recognitions: RunningRecognition[];
  /** The newest first. */
  reports: FiledReport[];
  /** Who audits, by the code of the step. */
  auditSteps: Record<string, ParticipantList>;
}

/** A company with nothing but its name: its own topmost unit. */
export function foundCompany(registration: Registration): Company {
  let lastId = 1000;
  const newId = () => String(++lastId);
  return {
    ...registration,
    newId,
    options: {
      pos_management_model: 0,
      salary_ratify_way: 1,
      salary_plan_enable: 1,
      grade_step_enable: 1,
      tax_zxfjkc_enable: 1,
      tax_calc_enable: 1,
      default_pay_sheet_id: PAY_SHEETS[0].paySheetId,
    },
    orgs: [{ id: newId(), name: registration.name }],
    jobs: [],
    positions: [],
    grades: [],
    locations: [],
    employees: [],
    applications: [],
    mails: [],
    requests: [],
    timeAsks: [],
    documents: [],
    punches: [],
    feedback: [],
    workEvents: [],
    receipts: [],
    recognitions: [],
    reports: [],
    auditSteps: {},
  };
}

type Hired = Pick<Employee, 'userId' | 'fullname' | 'genderId' | 'mobile' | 'roles'>;

/** Where a person begins who comes by themselves: in the topmost unit, until somebody places them. */
const unplaced = ({ orgs }: Company) => ({ orgId: orgs[0].id, jobId: '', posId: '', locationId: '' });

export function hire(company: Company, person: Hired & Partial<Employee>): Employee {
  const employee = {
    ...unplaced(company),
    ...person,
    pid: company.newId(),
    enoId: company.newId(),
    pno: `CH${String(company.employees.length + 1).padStart(4, '0')}`,
  };
  company.employees.push(employee);
  return employee;
}

export const nameIn = (list: Named[], id: unknown) => list.find((one) => one.id === String(id))?.name;

export const emailOf = ({ pno }: Employee) => `${pno.toLowerCase()}@chenghu.example`;

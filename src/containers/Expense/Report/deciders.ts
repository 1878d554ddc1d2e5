import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseLine, ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { EffectAction, Id } from '@vorund/korvo-util';
import type { ReportReview } from '../../../navigation/params/expense';

interface Decider {
  title: string;
  /** As the company's records call who reads a report, and what they do with it. */
  reader: string;
  deed: string;
  get(report: { reportId: number; afRequestId?: Id }): EffectAction<ExpenseReport | null>;
  save(saved: { afRequestId?: Id; report: ExpenseReport }): EffectAction;
  saveLine(saved: { afRequestId?: Id; reportLine: ExpenseLine }): EffectAction;
  /** Of the list that a report goes to once it is approved, and once it is denied. */
  doneTab: string;
  deniedTab: string;
}

/** Who works on a report: its approvers, then the company's auditors. */
export const DECIDERS: Record<ReportReview['role'], Decider> = {
  approver: {
    title: '报销单审批',
    reader: '审批人',
    deed: '审批',
    get: exp.expReportApprovalDetailGet,
    save: exp.expReportApprovalSave,
    saveLine: exp.expReportApprovalLineUpdate,
    doneTab: 'approved',
    deniedTab: 'approved',
  },
  auditor: {
    title: '报销单审计',
    reader: '',
    deed: '审计',
    get: exp.expReportDetailGet,
    save: ({ report }) => exp.expReportSave({ report }),
    saveLine: ({ reportLine }) => exp.expReportAuditLineUpdate({ reportLine }),
    doneTab: 'passed',
    deniedTab: 'failed',
  },
};

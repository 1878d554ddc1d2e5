import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { EffectAction, Id } from '@vorund/korvo-util';
import type { AttributionRole, LineViewer } from '../../../navigation/params/expense';
import type { DecideContext } from '../../../navigation/params/works';

interface Saved {
  afRequestId?: Id;
  report: ExpenseReport;
}

export interface Decider {
  title: string;
  role: AttributionRole;
  type: LineViewer;
  /** Settles how much is granted, and may add to the report. */
  grants: boolean;
  /** As the company's records call who saves, and who reads. */
  who: string;
  reader: string;
  get(report: { reportId: number; afRequestId?: Id }): EffectAction<ExpenseReport | null>;
  save(saved: Saved): EffectAction;
  /** Of the list that a report goes to once it is approved, and once it is denied. */
  doneTab: string;
  deniedTab: string;
}

/** Who works on a report: its approvers, then the company's auditors. */
export const DECIDERS: Record<DecideContext, Decider> = {
  self: {
    title: '报销单审批',
    role: 'approver',
    type: 'APPROVE',
    grants: false,
    who: '审批人',
    reader: '审批人',
    get: exp.expReportApprovalDetailGet,
    save: exp.expReportApprovalSave,
    doneTab: 'approved',
    deniedTab: 'approved',
  },
  manage: {
    title: '报销单审计',
    role: 'auditor',
    type: 'AUDIT',
    grants: true,
    who: '审计人',
    reader: '',
    get: exp.expReportDetailGet,
    save: ({ report }) => exp.expReportSave({ report }),
    doneTab: 'passed',
    deniedTab: 'failed',
  },
};

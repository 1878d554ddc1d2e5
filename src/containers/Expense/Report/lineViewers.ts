import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseLine } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import type { Performance } from '../../../helpers/perform';
import type { AttributionRole, LineViewer } from '../../../navigation/params/expense';

export const ROLES: Record<LineViewer, AttributionRole> = {
  REPORT: 'reporter',
  APPROVE: 'approver',
  AUDIT: 'auditor',
};

export const auditLine = (uiOperationId: number, methodName: string, content: string) => ({
  uiId: 'Std.Desktop.ExpenseReportAuditList',
  scId: 'Std.ClassExpReport',
  uiOperationId,
  methodName,
  content: `手机端:${content}`,
});

interface SentLine {
  reportId?: Id;
  afRequestId?: Id;
  reportLine: ExpenseLine;
}

/** Auditors may add lines and change them; approvers change what a line belongs to. */
export function saveLine(
  type: LineViewer,
  isNew: boolean,
  { reportId, afRequestId, reportLine }: SentLine,
): Performance {
  if (isNew) {
    return {
      action: exp.expReportAuditLineAdd({ reportLine }),
      audit: auditLine(2, '增加审计报销单明细', `增加明细的报销单id ${reportId}`),
    };
  }
  const ofReport = `更新明细的报销单id ${reportId}, 审批请求id ${afRequestId}`;
  return type === 'AUDIT'
    ? {
        action: exp.expReportAuditLineUpdate({ reportLine }),
        audit: auditLine(3, '审计报销单明细更新', `审计${ofReport}`),
      }
    : {
        action: exp.expReportApprovalLineUpdate({ afRequestId, reportLine }),
        audit: auditLine(3, '审批报销单明细更新', `审批${ofReport}`),
      };
}

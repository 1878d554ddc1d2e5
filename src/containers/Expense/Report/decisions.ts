import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import type { Performance } from '../../../helpers/perform';
import { trim } from '../../../helpers/records';
import { audit } from '../audit';

/** What can be said to a report. */
export function decisionsOn(report: ExpenseReport, reportId: Id, typed: string | null) {
  const { requestId, requestStepId } = report.afRequest ?? {};
  const decision = { requestId, requestStepId, comment: trim(typed) };
  const record = (operation: number, name: string, ids: string) =>
    audit(operation, `${name}报销单`, `${name}${ids}, 审批步骤 ${requestStepId}的报销单`);

  return {
    approve: (): Performance => ({
      action: exp.expReportApprove({ ...decision, report }),
      audit: record(64, '批准', `审批报销单id ${reportId},审批申请id ${requestId}`),
    }),
    deny: (): Performance => ({
      action: exp.expReportDeny({ ...decision, reportId }),
      audit: record(65, '驳回', `审批报销单id ${reportId},申请id ${requestId}`),
    }),
    forward: (forwardUserId?: Id): Performance => ({
      action: exp.expReportApproveAndForward({ ...decision, forwardUserId, report }),
      audit: record(
        66,
        '同意并转审',
        `报销单id ${reportId},审批申请id ${requestId}, 转审人用户id ${forwardUserId}`,
      ),
    }),
  };
}

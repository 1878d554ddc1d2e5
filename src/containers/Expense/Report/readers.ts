import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { EffectAction, Id } from '@vorund/korvo-util';
import type { ReportRole } from '../../../navigation/params/expense';
import { audit, READ } from '../audit';

interface Reader {
  get(report: { reportId: number; afRequestId?: Id }): EffectAction<ExpenseReport | null>;
  /** As the company's records call it. */
  methodName: string;
  who: string;
}

/** Who reads a report that has been decided on, or is their own. */
const READERS: Record<ReportRole, Reader> = {
  reporter: {
    get: ({ reportId }) => exp.myExpReportDetailGet({ reportId }),
    methodName: '获取详情',
    who: '获取我的',
  },
  approver: { get: exp.expReportApprovalDetailGet, methodName: '审批者获取详情', who: '审批者获取' },
  auditor: { get: exp.expReportDetailGet, methodName: '管理者获取详情', who: '管理者获取' },
};

export function readingBy(role: ReportRole, { reportId, requestId }: { reportId?: Id; requestId?: Id }) {
  const { get, methodName, who } = READERS[role];
  return {
    action: get({ reportId: Number(reportId), afRequestId: requestId }),
    audit: audit(READ, methodName, `${who}报销单id ${reportId}, 审批请求id ${requestId} 的报销单详情`),
  };
}

import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { EffectAction, Id } from '@vorund/korvo-util';
import type { LineViewer } from '../../../navigation/params/expense';
import { audit, READ } from '../audit';

export interface SubmittedReport {
  reportId?: Id;
  /** Of its approval. */
  requestId?: Id;
}

type Get = (report: { reportId: number; afRequestId?: Id }) => EffectAction<ExpenseReport | null>;

interface Reader {
  get: Get;
  /** As the company's records call it. */
  methodName: string;
  who: string;
  type: LineViewer;
}

/** Who reads a report that has been decided on, or is their own. */
export const READERS = {
  'self-apply': {
    get: ({ reportId }) => exp.myExpReportDetailGet({ reportId }),
    methodName: '获取详情',
    who: '获取我的',
    type: 'REPORT',
  },
  'self-approve': {
    get: exp.expReportApprovalDetailGet,
    methodName: '审批者获取详情',
    who: '审批者获取',
    type: 'APPROVE',
  },
  manage: { get: exp.expReportDetailGet, methodName: '管理者获取详情', who: '管理者获取', type: 'AUDIT' },
} satisfies Record<string, Reader>;

export const readingBy = ({ get, methodName, who }: Reader, { reportId, requestId }: SubmittedReport) => ({
  action: get({ reportId: Number(reportId), afRequestId: requestId }),
  audit: audit(READ, methodName, `${who}报销单id ${reportId}, 审批请求id ${requestId} 的报销单详情`),
});

import type { PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { readRecord } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import type { ReportReview } from '../../../navigation/params/expense';
import { audit, READ } from '../audit';
import { calculateCells, readPropertyColumns } from '../companyRules';
import { DECIDERS } from './deciders';

/** What somebody needs to decide on a report. */
export interface OpenedReport {
  report: ExpenseReport;
  columns: PropertyColumn[];
}

/** The company's rules say what the expenses belong to by now. */
async function withAttribution(report: ExpenseReport): Promise<ExpenseReport> {
  const { enoId } = getState().user.session ?? {};
  const property = await calculateCells(listOf(report.property), {
    told: audit(READ, '费用属性规则计算', `费用属性规则计算，雇佣号${enoId}`),
  });
  return property ? { ...report, property, keys: property } : report;
}

export async function readReport({ role, reportId, requestId }: ReportReview) {
  const { get, reader } = DECIDERS[role];
  const ids = `id ${reportId}, 审批请求id ${requestId}`;
  const report = await readRecord({
    action: get({ reportId, afRequestId: requestId }),
    audit: audit(READ, `${reader}获取报销单详情`, `${reader}获取${ids} 报销单详情`),
  });
  return report && withAttribution(report);
}

export async function readForDecision(review: ReportReview): Promise<OpenedReport | undefined> {
  const [report, columns] = await Promise.all([readReport(review), readPropertyColumns({ isAudited: true })]);
  return report && { report, columns: columns ?? [] };
}

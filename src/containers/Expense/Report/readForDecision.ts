import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { readList, readRecord } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import { audit, READ } from '../audit';
import type { Decider } from './deciders';
import type { SubmittedReport } from './readers';

/** What somebody needs to decide on a report. */
export interface OpenedReport {
  report: ExpenseReport;
  columns: PropertyColumn[];
}

/** The company's rules say what the expenses belong to by now. */
async function withAttribution(report: ExpenseReport): Promise<ExpenseReport> {
  const { enoId } = getState().user.session ?? {};
  const property = await readList<PropertyCell>({
    action: exp.expenseSetupPropertyFormulaCalculate({ enoId, property: listOf(report.property) }),
    audit: audit(READ, '费用属性规则计算', `费用属性规则计算，雇佣号${enoId}`),
  });
  return property ? { ...report, property, keys: property } : report;
}

export async function readForDecision(
  { get, reader }: Decider,
  { reportId, requestId }: SubmittedReport,
): Promise<OpenedReport | undefined> {
  const ids = `id ${reportId}, 审批请求id ${requestId}`;
  const [report, columns] = await Promise.all([
    readRecord({
      action: get({ reportId: Number(reportId), afRequestId: Number(requestId) }),
      audit: audit(READ, `${reader}获取报销单详情`, `${reader}获取${ids} 报销单详情`),
    }),
    readList<PropertyColumn>({
      action: exp.expenseSetupPropertyColsGet(),
      audit: audit(READ, '获取费用属性列们'),
    }),
  ]);
  return report && { report: await withAttribution(report), columns: columns ?? [] };
}

import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseLineDetail, ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { isSameId } from '../../../helpers/idString';
import { type Performance, perform } from '../../../helpers/perform';
import { listOf } from '../../../helpers/records';
import type { ExpenseParams } from '../../../navigation/params/expense';
import { useAttribution } from '../Attribution/useAttribution';
import type { ExpenseRules } from '../companyRules';
import { followsReport, lineToSend } from '../Line/lineEdits';
import { changeableIn, changeReport } from './changeReport';
import { DECIDERS } from './deciders';

/** An expense of a submitted report, with what the company asks of expenses. */
export type OpenedLine = ExpenseParams['ExpenseReportLine'] & ExpenseRules;

export const lineAudit = (uiOperationId: number, methodName: string, content: string) => ({
  uiId: 'Std.Desktop.ExpenseReportAuditList',
  scId: 'Std.ClassExpReport',
  uiOperationId,
  methodName,
  content: `手机端:${content}`,
});

/** What an expense of a submitted report belongs to, and how its changes are sent. */
export function useReportLine({ role, review, report, line, columns }: OpenedLine) {
  const { detail = {}, property } = line ?? {};
  const { reportId, requestId: afRequestId } = review ?? {};
  const attribution = useAttribution({
    columns,
    role,
    cells: property,
    report: report.property ?? [],
    follows: followsReport(detail),
    expTypeId: detail.expTypeId,
    isReadOnly: !review,
  });

  /** A change concerns this expense alone. Before a new one comes, somebody else may have added the same allowance. */
  const replaced = ({ lines }: ExpenseReport) =>
    line
      ? changeableIn({ lines: listOf(lines).filter((one) => isSameId(one.detail?.id, detail.id)) })
      : listOf(lines).length;

  const send = async (performance: Performance) =>
    review && changeReport(performance, { review, report, replaced, send: perform });

  return {
    attribution,
    async save(changed: ExpenseLineDetail) {
      const settled = await attribution.settled();
      if (!review || !settled) return;
      const { deed, saveLine } = DECIDERS[review.role];
      const reportLine = lineToSend(line ?? {}, { ...changed, reportId }, settled);
      return send({
        ...(line
          ? {
              action: saveLine({ afRequestId, reportLine }),
              audit: lineAudit(
                3,
                `${deed}报销单明细更新`,
                `${deed}更新明细的报销单id ${reportId}, 审批请求id ${afRequestId}`,
              ),
            }
          : {
              action: exp.expReportAuditLineAdd({ reportLine }),
              audit: lineAudit(2, '增加审计报销单明细', `增加明细的报销单id ${reportId}`),
            }),
        busy: '正在保存...',
      });
    },
    remove: () =>
      send({
        action: exp.expReportLineDelete({ reportId: reportId, reportLineId: Number(detail.id) }),
        audit: lineAudit(6, '删除明细', `删除明细的报销单id ${reportId},明细id ${detail.id}`),
        busy: '正在删除...',
      }),
  };
}

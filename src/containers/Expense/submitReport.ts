import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { isSameId } from '../../helpers/idString';
import { perform } from '../../helpers/perform';
import { readList } from '../../helpers/read';
import { audit, READ, SUBMIT } from './audit';

export const readDrafts = () =>
  readList<ExpenseReport>({
    action: exp.myExpReportDraftListGet(),
    audit: audit(READ, '获取草稿列表', '获取我的草稿列表'),
  });

/** Sends a report to those who decide on it. */
export const submitReport = (reportId?: Id, uiOperationId = SUBMIT) =>
  perform({
    action: exp.myExpReportSubmit({ reportId }),
    audit: audit(uiOperationId, '提交报销单', `提交报销单id ${reportId} 的报销单`),
    busy: '正在提交...',
    done: '已提交',
    async arrived() {
      const drafts = await readDrafts();
      return drafts?.every(({ head }) => !isSameId(head?.id, reportId));
    },
  });

import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { PunchRecord } from '@vorund/korvo-time-model/lib/records/punch';
import type { Id } from '@vorund/korvo-util';
import { readList } from '../../../helpers/read';
import { instantsOf, writtenPeriod } from '../period';

const SHEETS = { uiId: 'Std.Desktop.TimeSheet', scId: 'Std.ClassTimeReport' };

/** What the company keeps of who works with the time sheets. */
export const timeSheetAudit = (methodName: string, told = '', uiOperationId = 1) => ({
  ...SHEETS,
  uiOperationId,
  methodName,
  content: `手机端: ${methodName}${told}`,
});

export interface Asked {
  /** Days, as "2026-02-25". */
  from: string;
  to: string;
  enoId?: Id;
  /** The work group's `objectId`: what is read then belongs to its time sheet. */
  workgroupObjectId?: Id;
}

export function readPunches({ from, to, enoId, workgroupObjectId }: Asked) {
  const period = instantsOf(from, to);
  const told = `, ${writtenPeriod(period)}`;
  return readList<PunchRecord>({
    action: time.timeReportPunchQuery({ ...period, enoId, workgroupObjectId }),
    audit: workgroupObjectId
      ? timeSheetAudit('打卡查询', `${told}, 上班组objectId ${workgroupObjectId}`)
      : { ...timeSheetAudit('打卡查询', told), uiId: 'Std.Desktop.TimePunchRecord' },
  });
}

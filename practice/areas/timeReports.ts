import type { timeApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { DENIED } from '../world/approvals';
import { attendance, label, punchRecords } from '../world/attendance';
import { isWithin } from '../world/dates';
import { workGroupsOf } from '../world/workGroups';
import { requestRecord } from './approvals';

/** A refused request as this report names it; its record says `DENIED`. */
const REFUSED = '1';

/** Who was there, who was away, and what they asked for. */
export const timeReports = play<typeof timeApi>({
  timeReportAttendQuery: (asked, { company }) => attendance(company, 'attend', asked),
  timeReportLeaveQuery: (asked, { company }) => attendance(company, 'leave', asked),
  timeReportDutyLeaveQuery: (asked, { company }) => attendance(company, 'duty', asked),
  timeReportPunchAbnormalQuery: (asked, { company }) => attendance(company, 'abnormal', asked),
  timeReportPunchQuery({ startDate, endDate, enoId, workgroupObjectId }, { company }) {
    const group = workGroupsOf(company).find(({ objectId }) => objectId === workgroupObjectId);
    const members = group?.enoObjects?.map(({ objectId }) => String(objectId));
    const enoIds = enoId ? [String(enoId)] : members;
    return punchRecords(company, { startDate, endDate, enoIds: enoIds && new Set(enoIds) });
  },
  timeReportPunchLabel: ({ formalId, tmTypeId }, { company }) => label(company, formalId, Number(tmTypeId)),
  timeAskQuery: ({ approveStatusId, dateFrom, dateTo }, { company, me }) =>
    company.requests
      .filter(({ transId, timeInsert }) => transId === 'TIME_ASK' && isWithin(timeInsert, dateFrom, dateTo))
      .map((request) => ({ request: requestRecord(me)(request) }))
      .filter(
        ({ request }) =>
          request.statusId === (approveStatusId === REFUSED ? String(DENIED) : approveStatusId),
      ),
});

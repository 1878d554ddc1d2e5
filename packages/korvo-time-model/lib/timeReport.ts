import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const timeReport = defineModel('timeReport', '时间报告', {
  state: {},
  flags: 'model',
  clear: false,
  effects: {
    punch: act(timeApi.timeReportPunch),
    punchMend: act(timeApi.timeReportPunchMend),
    punchLabel: act(timeApi.timeReportPunchLabel),
    punchQuery: act(timeApi.timeReportPunchQuery),
    punchAbnormalQuery: act(timeApi.timeReportPunchAbnormalQuery),
    rawPunchQuery: act(timeApi.timeReportRawPunchQuery),
    rawImportPunchDelete: act(timeApi.timeReportRawImportPunchDelete),
    leaveQuery: act(timeApi.timeReportLeaveQuery),
    dutyLeaveQuery: act(timeApi.timeReportDutyLeaveQuery),
    overtimeQuery: act(timeApi.timeReportOvertimeQuery),
    attendQuery: act(timeApi.timeReportAttendQuery),
    import: act(timeApi.timeReportImport, { flag: false }),
    importCountGet: act(timeApi.timeReportImportCountGet),
  },
});

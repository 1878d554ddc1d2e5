import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  loadingTimeReportPunch: false,
  loadingTimeReportPunchMend: false,
  loadingTimeReportPunchLabel: false,
  loadingTimeReportPunchQuery: false,
  loadingTimeReportPunchAbnormalQuery: false,
  loadingTimeReportRawPunchQuery: false,
  loadingTimeReportRawImportPunchDelete: false,
  loadingTimeReportLeaveQuery: false,
  loadingTimeReportDutyLeaveQuery: false,
  loadingTimeReportOvertimeQuery: false,
  loadingTimeReportAttendQuery: false,
  loadingTimeReportImportCountGet: false,
};

export const timeReport = defineModel('timeReport', '时间报告', {
  state,
  clear: false,
  effects: {
    punch: act(timeApi.timeReportPunch, 'loadingTimeReportPunch'),
    punchMend: act(timeApi.timeReportPunchMend, 'loadingTimeReportPunchMend'),
    punchLabel: act(timeApi.timeReportPunchLabel, 'loadingTimeReportPunchLabel'),
    punchQuery: act(timeApi.timeReportPunchQuery, 'loadingTimeReportPunchQuery'),
    punchAbnormalQuery: act(timeApi.timeReportPunchAbnormalQuery, 'loadingTimeReportPunchAbnormalQuery'),
    rawPunchQuery: act(timeApi.timeReportRawPunchQuery, 'loadingTimeReportRawPunchQuery'),
    rawImportPunchDelete: act(
      timeApi.timeReportRawImportPunchDelete,
      'loadingTimeReportRawImportPunchDelete',
    ),
    leaveQuery: act(timeApi.timeReportLeaveQuery, 'loadingTimeReportLeaveQuery'),
    dutyLeaveQuery: act(timeApi.timeReportDutyLeaveQuery, 'loadingTimeReportDutyLeaveQuery'),
    overtimeQuery: act(timeApi.timeReportOvertimeQuery, 'loadingTimeReportOvertimeQuery'),
    attendQuery: act(timeApi.timeReportAttendQuery, 'loadingTimeReportAttendQuery'),
    import: act(timeApi.timeReportImport),
    importCountGet: act(timeApi.timeReportImportCountGet, 'loadingTimeReportImportCountGet'),
  },
});

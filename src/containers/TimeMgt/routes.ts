import { screen } from '../../navigation/screen';

const placeholder = screen(() => require('./Placeholder'));
const setupMenu = (title: string) => screen(() => require('./Setup/SetupMenu'), title);

export const timeMgtRoutes = {
  TimeMgt: screen(() => require('./TimeMgt')),
  TimeDashboard: screen(() => require('./Dashboard/TimeDashboard')),
  TimeSheet: screen(() => require('./Punches/TimeSheet')),
  TimeSheetWorkGroup: screen(() => require('./Punches/TimeSheetWorkGroup')),
  TimeSheetEno: screen(() => require('./Punches/TimeSheetEno')),
  TimeSheetEnoLabel: screen(() => require('./Punches/TimeSheetEnoLabel')),
  TimeQuery: screen(() => require('./Punches/TimeQuery')),
  TimeQueryPunch: screen(() => require('./Punches/TimeQueryPunch')),
  TimeQueryPunchResult: screen(() => require('./Punches/TimeQueryPunchResult')),
  TimeQueryPunchDetail: screen(() => require('./Punches/TimeQueryPunchDetail')),
  TimeQueryAsk: screen(() => require('./Requests/TimeQueryAsk')),
  TimeQuerySettle: placeholder,
  TimeQuerySettleResult: placeholder,
  TimeQuerySettleDetail: placeholder,
  TimeSetup: screen(() => require('./WorkGroups/TimeSetup')),
  TimeSetupLocAdd: screen(() => require('./WorkGroups/TimeSetupLocAdd')),
  TimeSetupWorkGroup: screen(() => require('./WorkGroups/TimeSetupWorkGroup')),
  TimeSetupWorkGroupAdd: screen(() => require('./WorkGroups/TimeSetupWorkGroupAdd')),
  TimeSetupWorkGroupMode: screen(() => require('./WorkGroups/TimeSetupWorkGroupMode')),
  TimeSetupWorkGroupShift: screen(() => require('./WorkGroups/TimeSetupWorkGroupShift'), '班次'),
  TimeSetupWorkGroupSchedule: screen(() => require('./WorkGroups/TimeSetupWorkGroupSchedule'), '排班表'),
  TimeSetupWorkGroupEnos: screen(() => require('./WorkGroups/TimeSetupWorkGroupEnos')),
  TimeSetupWorkGroupReportTo: placeholder,
  TimeSetupWorkGroupAttend: screen(() => require('./WorkGroups/TimeSetupWorkGroupAttend')),
  TimeSetupWorkGroupCalendar: screen(() => require('./WorkGroups/TimeSetupWorkGroupCalendar')),
  ManagementSetup: setupMenu('管理设置'),
  ManagementSetupCompany: setupMenu('企业'),
  ManagementSetupAuth: setupMenu('权限'),
  ManagementSetupCode: setupMenu('代码与标签'),
  ManagementSetupPay: setupMenu('薪酬'),
  ManagementSetupExpense: setupMenu('费用'),
};

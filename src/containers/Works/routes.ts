import { screen } from '../../navigation/screen';

export const worksRoutes = {
  SelfTimePunch: screen(() => require('./SelfTimePunch'), '打卡'),
  SelfTimePunchMap: screen(() => require('./SelfTimePunchMap'), '地图'),
  SelfTimePunchSuccess: screen(() => require('./SelfTimePunchSuccess'), '打卡成功'),
  AddressBook: screen(() => require('./AddressBook')),
  AddressBookPerson: screen(() => require('./AddressBookPerson')),
  SelfPf360dFeedback: screen(() => require('./SelfPf360dFeedback'), '考评打分'),
  SelfPf360dFeedbackEntry: screen(() => require('./SelfPf360dFeedbackEntry')),
  SelfPf360dFeedbackView: screen(() => require('./SelfPf360dFeedbackView')),
  Application: screen(() => require('./Application'), '申请'),
  Approve: screen(() => require('./Approve'), '审批'),
  TimeAskDetail: screen(() => require('./TimeAskDetail'), '时间申请'),
  SelfTimeApprove: screen(() => require('./SelfTimeApprove'), '时间审批'),
  TimeAskPrivateLeaveApply: screen(() => require('./TimeAskPrivateLeaveApply'), '请假申请'),
  TimeAskDutyLeaveApply: screen(() => require('./TimeAskDutyLeaveApply'), '因公缺勤申请'),
  TimeAskOvertimeApply: screen(() => require('./TimeAskOvertimeApply'), '加班申请'),
  TimeAskPunchMendApply: screen(() => require('./TimeAskPunchMendApply'), '补卡申请'),
  TimeAskShiftExchangeApply: screen(() => require('./TimeAskShiftExchangeApply'), '调班申请'),
  TimeAskOffExchangeApply: screen(() => require('./TimeAskOffExchangeApply'), '调休申请'),
};

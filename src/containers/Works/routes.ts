import { screen } from '../../navigation/screen';

const payrollRequest = (kind: 'payAsk' | 'salaryProposal', page: 'approve' | 'detail', title: string) =>
  screen(() => ({ default: require('./Approvals/payrollRequests')[kind][page] }), title);

export const worksRoutes = {
  SelfTimePunch: screen(() => require('./Punch/SelfTimePunch'), '打卡'),
  SelfTimePunchMap: screen(() => require('./Punch/SelfTimePunchMap'), '地图'),
  SelfTimePunchSuccess: screen(() => require('./Punch/SelfTimePunchSuccess'), '打卡成功'),
  AddressBook: screen(() => require('./AddressBook/AddressBook'), '通讯录'),
  AddressBookPerson: screen(() => require('./AddressBook/AddressBookPerson')),
  SelfPf360dFeedback: screen(() => require('./Feedback/SelfPf360dFeedback'), '考评打分'),
  SelfPf360dFeedbackEntry: screen(() => require('./Feedback/SelfPf360dFeedbackEntry')),
  SelfPf360dFeedbackView: screen(() => require('./Feedback/SelfPf360dFeedbackView')),
  Application: screen(() => require('./Approvals/Application'), '申请'),
  Approve: screen(() => require('./Approvals/Approve'), '审批'),
  TimeAskDetail: screen(() => require('./TimeRequests/TimeAskDetail'), '时间申请'),
  SelfTimeApprove: screen(() => require('./TimeRequests/SelfTimeApprove'), '时间审批'),
  TimeAskPrivateLeaveApply: screen(() => require('./TimeRequests/TimeAskPrivateLeaveApply'), '请假申请'),
  TimeAskDutyLeaveApply: screen(() => require('./TimeRequests/TimeAskDutyLeaveApply'), '因公缺勤申请'),
  TimeAskOvertimeApply: screen(() => require('./TimeRequests/TimeAskOvertimeApply'), '加班申请'),
  TimeAskPunchMendApply: screen(() => require('./TimeRequests/TimeAskPunchMendApply'), '补卡申请'),
  TimeAskShiftExchangeApply: screen(() => require('./TimeRequests/TimeAskShiftExchangeApply'), '调班申请'),
  TimeAskOffExchangeApply: screen(() => require('./TimeRequests/TimeAskOffExchangeApply'), '调休申请'),
  SelfApplyBusinessTravel: screen(() => require('./Travel/SelfApplyBusinessTravel'), '差旅申请'),
  SelfApplyBusinessTravelDetail: screen(
    () => require('./Travel/SelfApplyBusinessTravelDetail'),
    '差旅申请详情',
  ),
  SelfApproveTravel: screen(() => require('./Travel/SelfApproveTravel'), '差旅审批'),
  SelfExpenseApplyExpCashAdvance: screen(
    () => require('./Travel/SelfExpenseApplyExpCashAdvance'),
    '预支借款申请',
  ),
  SelfExpenseApplyExpCashAdvanceDetail: screen(
    () => require('./Travel/SelfExpenseApplyExpCashAdvanceDetail'),
    '预支款申请',
  ),
  SelfExpenseApproveExpCashAdvance: screen(
    () => require('./Travel/SelfExpenseApproveExpCashAdvance'),
    '预支借款审批',
  ),
  SelfPayAskApprove: payrollRequest('payAsk', 'approve', '发薪申请审批'),
  SelfPayAskApproveDetail: payrollRequest('payAsk', 'detail', '发薪申请详情'),
  SelfSalaryProposalApprove: payrollRequest('salaryProposal', 'approve', '薪金建议审批'),
  SelfSalaryProposalApproveDetail: payrollRequest('salaryProposal', 'detail', '薪金建议详情'),
};

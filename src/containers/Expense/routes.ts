import { screen } from '../../navigation/screen';

export const expenseRoutes = {
  SelfExp: screen(() => require('./Home/SelfExp'), '费用报销'),
  SelfExpReceipts: screen(() => require('./Home/SelfExpReceipts'), '费用发票'),
  SelfReceiptPhoto: screen(() => require('./Receipt/SelfReceiptPhoto'), '添加发票'),
  SelfReceiptModify: screen(() => require('./Receipt/SelfReceiptModify'), '修改发票'),
  SelfExpReportDraftReceiptEdit: screen(
    () => require('./Draft/SelfExpReportDraftReceiptEdit'),
    '修改发票草稿',
  ),
  SelfExpReportDraftAdd: screen(() => require('./NewReport/SelfExpReportDraftAdd'), '新增报销单'),
  SelfExpReportDraftLine: screen(() => require('./Draft/SelfExpReportDraftLine'), '费用明细'),
  SelfExpReportDraftReceipts: screen(() => require('./Draft/SelfExpReportDraftReceipts'), '报销单发票列表'),
  SelfExpReportDraftSchedule: screen(() => require('./Draft/SelfExpReportDraftSchedule'), '行程单草稿'),
  SelfExpReportDraftModify: screen(() => require('./Draft/SelfExpReportDraftModify'), '报销单详情'),
  ExpProperty: screen(() => require('./Attribution/ExpProperty'), '费用归属'),
  ReceiptBrowse: screen(() => require('./Report/ReceiptBrowse'), '发票浏览'),
  ReceiptDetail: screen(() => require('./Report/ReceiptDetail'), '发票详情'),
  ScheduleDetail: screen(() => require('./Report/ScheduleDetail'), '行程单详情'),
  ExpReportApprove: screen(() => require('./Report/ExpReportApprove')),
  ExpReportDetail: screen(() => require('./Report/ExpReportDetail'), '报销单详情'),
  ExpenseReportLine: screen(() => require('./Report/ExpenseReportLine'), '费用明细'),
  ExpMgt: screen(() => require('./Management/ExpMgt'), '报销管控'),
  ExpMonitor: screen(() => require('./Management/ExpMonitor')),
  ExpReport: screen(() => require('./Management/ExpReport'), '报销单审计'),
};

import { screen } from '../../navigation/screen';

export const expenseRoutes = {
  SelfExpense: screen(() => require('./SelfExpense'), '费用报销'),
  SelfExpReportDraftModify: screen(() => require('./Draft/SelfExpReportDraftModify'), '报销单详情'),
};

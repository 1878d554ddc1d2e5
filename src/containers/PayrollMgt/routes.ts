import { screen } from '../../navigation/screen';

export const payrollMgtRoutes = {
  PaySheetPeriod: screen(() => require('./PaySheetPeriod'), '薪酬表'),
  PaySheetPeriodDetail: screen(() => require('./PaySheetPeriodDetail')),
};

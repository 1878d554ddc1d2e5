import { screen } from '../../navigation/screen';

export const payrollRoutes = {
  PaySheetPeriod: screen(() => require('./PaySheetPeriod'), '薪酬表'),
  PaySheetPeriodDetail: screen(() => require('./PaySheetPeriodDetail')),
};

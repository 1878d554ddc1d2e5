import { screen } from '../../navigation/screen';

export const payrollMgtRoutes = {
  PaySheetPeriod: screen(() => require('./PaySheet/PaySheetPeriod'), '薪酬表'),
  PaySheetPeriodDetail: screen(() => require('./PaySheet/PaySheetPeriodDetail')),
};

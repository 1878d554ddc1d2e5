import { screen } from '../../navigation/screen';

export const payrollMgtRoutes = {
  PayMgt: screen(() => require('./PayMgt'), '超级工资表'),
  PayReport: screen(() => require('./PayReport'), '薪酬报表'),
  PaySheetPeriod: screen(() => require('./PaySheet/PaySheetPeriod'), '薪酬表'),
  PaySheetPeriodDetail: screen(() => require('./PaySheet/PaySheetPeriodDetail')),
  PaySheetPeriodAddEno: screen(() => require('./PaySheet/PaySheetPeriodAddEno'), '选择人员'),
  PaySheetPeriodEno: screen(() => require('./PaySheet/PaySheetPeriodEno')),
  PaySheetPeriodField: screen(() => require('./PaySheet/PaySheetPeriodField')),
  PaySheetCols: screen(() => require('./Columns/PaySheetCols'), '薪酬项目设置'),
  PaySheetCol: screen(() => require('./Columns/PaySheetCol')),
  FormulaText: screen(() => require('./Columns/FormulaText'), '公式'),
  NameConcept: screen(() => require('./Columns/NameConcept'), '项目名称'),
  ElementVarAdd: screen(() => require('./Columns/ElementVarAdd'), '增加项目'),
  PayrollLearn: screen(() => require('./Guide/PayrollLearn')),
};

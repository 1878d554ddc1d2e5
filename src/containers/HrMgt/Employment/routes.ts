import { screen } from '../../../navigation/screen';

const adding = (title: string) => screen(() => require('./EnoAssignmentAdd'), title);
const sharing = (title = '修改分摊比例') => screen(() => require('./EnoShares'), title);

export const employmentRoutes = {
  EnoSalaryRatified: screen(() => ({ default: require('./salary').detail }), '核定薪酬'),
  EnoSalaryRatifiedEdit: screen(() => ({ default: require('./salary').edit })),
  EnoEmployEdit: screen(() => require('./EnoEmployEdit'), '雇佣信息'),
  EnoGeneralEdit: screen(() => require('./EnoGeneralEdit'), '通用编辑'),
  EnoGeneralHistory: screen(() => ({ default: require('./general').history }), '通用变更'),
  EnoGeneralHistoryDetail: screen(() => require('./EnoGeneralHistoryDetail'), '以前的通用信息'),
  EnoGeneralHistoryEdit: screen(() => ({ default: require('./general').edit })),
  EnoOrgAdd: adding('工作部门'),
  EnoReportToAdd: adding('添加汇报人'),
  EnoJobAdd: adding('职位'),
  EnoPosAdd: adding('添加岗位'),
  EnoLocAdd: adding('添加地点'),
  EnoPayMethodAdd: adding('添加支付方式'),
  EnoOrgProportionsUpdate: sharing(),
  EnoJobProportionsUpdate: sharing(),
  EnoPosProportionsUpdate: sharing(),
  EnoLocProportionsUpdate: sharing('分摊比例'),
};

import { screen } from '../../../navigation/screen';

export const organisationRoutes = {
  Org: screen(() => require('./Org'), '部门'),
  OrgDetail: screen(() => require('./OrgDetail')),
  OrgBasicInfo: screen(() => ({ default: require('./units').units.detail }), '基本信息'),
  OrgManager: screen(() => ({ default: require('./managers').managers.detail }), '负责人'),
  OrgEdit: screen(() => ({ default: require('./units').units.edit })),
  OrgManagerEdit: screen(() => ({ default: require('./managers').managers.edit })),
  OrgTree: screen(() => require('./Tree/OrgTree'), '部门架构'),
  OrgTreeEdit: screen(() => require('./Tree/OrgTreeEdit')),
  OrgTreeNodeEdit: screen(() => require('./Tree/OrgTreeNodeEdit')),
  Job: screen(() => require('./Job'), '职位'),
  JobDetail: screen(() => ({ default: require('./jobs').jobs.detail }), '职位详情'),
  JobEdit: screen(() => ({ default: require('./jobs').jobs.edit })),
  Pos: screen(() => require('./Pos')),
  PosDetail: screen(() => ({ default: require('./positions').positions.detail }), '岗位详情'),
  PosEdit: screen(() => ({ default: require('./positions').positions.edit })),
  Grade: screen(() => require('./Grade'), '职级设置'),
  GradeEdit: screen(() => require('./GradeEdit')),
  Report: screen(() => ({ default: require('./desktopMenus').Report }), '报表'),
  System: screen(() => ({ default: require('./desktopMenus').System }), '系统设置'),
};

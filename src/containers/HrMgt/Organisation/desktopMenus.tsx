import { MenuPage } from '../../../shared/menu/MenuPage';

const REPORTS = [
  'P01分部门分类统计',
  'P02分类年龄统计',
  'P03分类分析统计',
  'P04离职分析统计',
  'P05在职状态人数统计',
  'P06工作信息变动员工',
  'P07部门人员增减统计',
];

const SETTINGS = ['数据表设置', '代码数据维护', '企业设置', '用户权限设置', '权限设置'];

/** What is there, though only the desktop client can show it. */
export const Report = () => <MenuPage groups={[{ entries: REPORTS }]} />;
export const System = () => <MenuPage groups={[{ entries: SETTINGS }]} />;

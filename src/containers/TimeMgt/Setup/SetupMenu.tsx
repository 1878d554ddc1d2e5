import { HeaderCloseButton } from '../../../components/HeaderButtons';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { type MenuEntry, MenuPage } from '../../../shared/menu/MenuPage';

/** What a company sets up: most of it in the desktop client. */
const MENUS: Record<string, MenuEntry[]> = {
  ManagementSetup: [
    { title: '企业', route: 'ManagementSetupCompany' },
    { title: '权限', route: 'ManagementSetupAuth' },
    { title: '代码与标签', route: 'ManagementSetupCode' },
    '提醒',
    { title: '薪酬', route: 'ManagementSetupPay' },
    { title: '费用', route: 'ManagementSetupExpense' },
    '选项',
  ],
  ManagementSetupCompany: [
    ...['企业 Logo', '企业基本信息', '企业银行账户', '部门架构', '职位', '职级', '岗位', '工作地点'],
    '邮件服务器',
  ],
  ManagementSetupAuth: ['用户的权限', '权限', '审批流程'],
  ManagementSetupCode: ['标签', '代码数据', '代码表'],
  ManagementSetupPay: [
    ...['薪酬表', '银行代发工资格式', '薪酬核算单元', '薪资核定项目', '薪酬计划', '薪酬日历'],
    '个税期初数',
  ],
  ManagementSetupExpense: [
    ...['费用规则', '费用归属类型', '费用归属代码', '地区（城市）分类', '费用类型', '员工费用设置'],
    ...['审批流程', '财务审计人'],
  ],
};

export default function SetupMenu({ navigation, route }: ScreenProps<'ManagementSetup'>) {
  useHeader({
    // Going back from the first menu is to close it.
    left: route.name === 'ManagementSetup' ? null : undefined,
    right: <HeaderCloseButton onPress={() => navigation.popToTop()} />,
  });
  return <MenuPage groups={[{ entries: MENUS[route.name] }]} />;
}

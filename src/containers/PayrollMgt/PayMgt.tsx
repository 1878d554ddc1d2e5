import * as Icons from '../../components/icons';
import { useEmployeeTab } from '../../shared/employees/useEmployeeTab';
import { ManagementHome } from '../../shared/menu/ManagementHome';
import { type MenuGroup, MenuPage } from '../../shared/menu/MenuPage';
import PaySheetPeriod from './PaySheet/PaySheetPeriod';

const MENU: MenuGroup[] = [
  { entries: [{ title: '薪酬表', Icon: Icons.IconPayrollMgt, route: 'PaySheetPeriod' }] },
  {
    entries: [
      { title: '薪酬变动情况', Icon: Icons.IconDashboard },
      { title: '发薪通知', Icon: Icons.IconPayrollAdvice },
    ],
  },
  {
    entries: [
      { title: '员工', Icon: Icons.IconEmployee, route: 'Employee' },
      { title: '部门', Icon: Icons.IconOrg, route: 'Org' },
    ],
  },
  { entries: [{ title: '报表', Icon: Icons.IconReport, route: 'PayReport' }] },
  {
    entries: [{ title: '设置', Icon: Icons.IconSetup, route: 'UseOnPC', params: { title: '薪酬设置' } }],
  },
];

/** The home of payroll management. */
export default function PayMgt() {
  const employees = useEmployeeTab();
  return (
    <ManagementHome
      tabs={[
        { key: 'index', title: '超级工资表', page: <MenuPage groups={MENU} /> },
        { key: 'paySheet', title: '薪酬表', page: <PaySheetPeriod /> },
        { ...employees, title: '人员' },
      ]}
    />
  );
}

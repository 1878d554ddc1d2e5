import { useState } from 'react';
import * as Icons from '../../components/icons';
import { ManagementHome } from '../../shared/menu/ManagementHome';
import { type MenuGroup, MenuPage } from '../../shared/menu/MenuPage';
import TimeDashboard from './Dashboard/TimeDashboard';
import TimeSheet from './Punches/TimeSheet';

const MENU: MenuGroup[] = [
  {
    entries: [
      { title: '仪表盘', Icon: Icons.IconDashboard, route: 'TimeDashboard', params: { title: '仪表盘' } },
    ],
  },
  {
    entries: [
      { title: '出勤表', Icon: Icons.IconTimeSheet, route: 'TimeSheet', params: { title: '出勤表' } },
      { title: '考勤结算', Icon: Icons.IconSettle },
    ],
  },
  { entries: [{ title: '休假权益', Icon: Icons.IconLeaveRights }] },
  {
    entries: [
      { title: '查询', Icon: Icons.IconQuery, route: 'TimeQuery', params: { title: '查询' } },
      { title: '报表', Icon: Icons.IconReport },
    ],
  },
  {
    entries: [
      { title: '人员', Icon: Icons.IconEmployee, route: 'Employee' },
      { title: '部门', Icon: Icons.IconOrg, route: 'Org' },
    ],
  },
  { entries: [{ title: '设置', Icon: Icons.IconSetup, route: 'TimeSetup', params: { title: '时间设置' } }] },
];

/** The home of time management. */
export default function TimeMgt() {
  // Two of the pages read a lot. Only the one that was opened last stays in memory.
  const [kept, keep] = useState('');
  return (
    <ManagementHome
      onChange={(key) => key !== 'index' && keep(key)}
      tabs={[
        { key: 'index', title: '超级考勤', page: <MenuPage groups={MENU} /> },
        { key: 'timeDashboard', title: '仪表盘', page: kept === 'timeDashboard' && <TimeDashboard /> },
        { key: 'timeSheet', title: '出勤表', page: kept === 'timeSheet' && <TimeSheet /> },
      ].map((tab) => ({ ...tab, heading: '超级考勤' }))}
    />
  );
}

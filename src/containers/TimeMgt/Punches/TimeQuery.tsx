import { type MenuGroup, MenuPage } from '../../../shared/menu/MenuPage';

const MENU: MenuGroup[] = [
  {
    entries: [
      {
        title: '打卡查询',
        note: '签到签退信息、补卡、原始打卡记录',
        route: 'TimeQueryPunch',
        params: { title: '打卡查询' },
      },
    ],
  },
  {
    entries: [
      {
        title: '申请查询',
        note: '请假、加班、出差等',
        route: 'TimeQueryAsk',
        params: { title: '申请查询' },
      },
    ],
  },
  {
    entries: [
      {
        title: '结算结果查询',
        note: '考勤汇总等',
        route: 'TimeQuerySettle',
        params: { title: '结算结果查询' },
      },
    ],
  },
];

export default () => <MenuPage groups={MENU} />;

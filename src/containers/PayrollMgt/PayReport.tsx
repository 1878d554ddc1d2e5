import { MenuPage } from '../../shared/menu/MenuPage';

/** The reports themselves are read at a desk. */
const GROUPS = [
  {
    heading: '月度报表',
    entries: [
      'M01薪酬变动明细表',
      'M02薪酬变动汇总表',
      'M03薪酬分部门月度统计',
      'M04薪酬分类月度统计',
      'M05元素项目月度统计',
    ],
  },
  {
    heading: '跨月度报表',
    entries: [
      'Q01员工薪酬台账',
      'Q02薪酬按员工统计',
      'Q03薪酬分类统计',
      'Q04应发额分类分月统计',
      'Q05元素金额分月统计',
      'Q06元素金额分员工分月统计',
    ],
  },
  {
    heading: '年度报表',
    entries: ['Y01员工薪酬年度变动统计', 'Y02部门薪酬年度变动统计', 'Y03人员分类薪酬年度变动统计'],
  },
];

export default function PayReport() {
  return <MenuPage groups={GROUPS} />;
}

interface Card {
  title: string;
  content: string;
  tips?: string[];
  /** About one element of a pay sheet. */
  isElement?: boolean;
}

const element = (name: string, content: string): Card => ({ title: `【${name}】`, content, isElement: true });

const bonus = element(
  '奖金',
  '不是每月固定发放的奖金，如月度奖、季度奖、半年奖、全勤奖等。属于工资薪金所得。',
);

/** In the order in which they are shown. */
export const CARDS: Record<string, Card> = {
  element: {
    title: '核算单元是什么？',
    content:
      '薪酬表由多个核算单元组成。一个核算单元包含若干参与计算的项目，并且有且只有一个存放计算结果的项目：[金额]。',
  },
  ern_salary: element(
    '月薪',
    '每月固定不变的工资，如基本工资、岗位工资、固定绩效工资和各项津贴。属于工资薪金所得。',
  ),
  ern_overtime: element(
    '加班工资',
    '按法律规定支付的加班工资，由小时工资基数和工作日、休息日、法定节假日的加班小时数计算。属于工资薪金所得。',
  ),
  ded_time: element(
    '缺勤扣薪',
    '因缺勤扣发的工资，由日工资基数、出勤天数、迟到早退次数、病假和事假天数计算。减少工资薪金所得。',
  ),
  ern_nontax: bonus,
  ern_bonus: bonus,
  ern_allowance: element('补贴', '不计入最低工资标准的补贴，如夜班补贴、高温补贴。属于工资薪金所得。'),
  ern_qnjj: element(
    '全年一次性奖金',
    '一年发放一次、按全年一次性奖金办法单独计税的奖金。不适用于非居民个人，该办法执行至2021年12月31日。',
  ),
  ded_sb: element(
    '代缴社保',
    '社会保险中由员工个人承担的部分，包括缴费基数、养老保险、医疗保险和失业保险。属于税前专项扣除。',
  ),
  ded_fund: element('代缴公积金', '住房公积金中由员工个人承担的部分。属于税前专项扣除。'),
  erp_sb: element('单位支付社保', '社会保险中由单位承担的部分。不属于员工个人所得。'),
  erp_fund: element('单位支付公积金', '住房公积金中由单位承担的部分。不属于员工个人所得。'),
  pte_zxfjkc: element(
    '专项附加扣除本年累计',
    '本年度累计的专项附加扣除，在税前扣除。薪酬表不计算个人所得税时不需要此核算单元。',
  ),
  how_add_element: {
    title: '如何添加核算单元？',
    content: '请在电脑上添加核算单元，有两种方法：',
    tips: ['点击一级列标题，在菜单中选择添加', '点击最后一列的加号'],
  },
  how_add_elementvar: {
    title: '如何添加项目？',
    content: '请在电脑上为核算单元添加或删除项目，有两种方法：',
    tips: ['点击核算单元的二级列标题，在菜单中选择', '点击核算单元标题上的加号'],
  },
  how_change_formula: {
    title: '修改公式！',
    content:
      '完成后请检查每一列的公式。公式中的项目名称写在方括号内；引用其他核算单元的项目时，写作核算单元名称、点和项目名称，如 [月薪.基本工资]。',
  },
};

import { parseFormula } from '@vorund/korvo-payroll-model/lib/formula';
import type {
  ElementVariable,
  PayElement,
  PayRow,
  PayValue,
} from '@vorund/korvo-payroll-model/lib/records/paySheet';

/** The first is the company's default one. */
export const PAY_SHEETS = [
  { paySheetId: 701, paySheetName: '苏州工资表' },
  { paySheetId: 702, paySheetName: '集团工资表' },
];

/** An element's table, its name, what computes its amount, and its other columns with what is usual. */
const ELEMENTS: [string, string, string, string][] = [
  [
    ...(['ern_salary', '月薪', '[基本工资]+[岗位工资]+[技能工资]+[学历工资]'] as const),
    '基本工资=¥5200 岗位工资=¥1800 技能工资=¥600 学历工资=¥300 起薪日期=2024-03-01',
  ],
  [
    ...(['ern_performance', '绩效工资', '[绩效基数]*[绩效系数]'] as const),
    '绩效基数=¥2400 绩效系数=1.05 考核得分=92 部门系数=1.10 考核日期=2024-06-28',
  ],
  [
    ...(['ern_overtime', '加班工资', '[加班小时]*[小时工资]'] as const),
    '加班小时=12.50 小时工资=¥46 夜班次数=2 调休小时=4.00 值班津贴=¥0',
  ],
  [
    ...(['ern_allowance', '津贴', '[餐补]+[交通补贴]+[通讯补贴]+[住房补贴]+[高温补贴]'] as const),
    '餐补=¥440 交通补贴=¥200 通讯补贴=¥100 住房补贴=¥500 高温补贴=¥300',
  ],
  ['ern_bonus', '奖金', '', '项目奖金=¥800 全勤奖=¥200 推荐奖=¥0 专利奖=¥0 发放日期=2024-06-28'],
  [
    ...(['ded_absence', '缺勤扣款', '[缺勤天数]*[日工资]'] as const),
    '缺勤天数=0.50 日工资=¥240 迟到次数=1 事假天数=0.50 病假天数=0.00',
  ],
  [
    ...(['ded_sb', '代缴社保', '[养老保险]+[医疗保险]+[失业保险]'] as const),
    '社保基数=¥8000 养老保险=¥640 医疗保险=¥160 失业保险=¥40 参保日期=2022-08-01',
  ],
  [
    ...(['ded_fund', '代缴公积金', '[公积金基数]*[公积金比例]'] as const),
    '公积金基数=¥8000 公积金比例=0.08 补充公积金=¥0 公积金补缴=¥0 起缴日期=2022-08-01',
  ],
  ['ded_other', '其他扣款', '[房租]+[水电费]+[工会费]', '房租=¥0 水电费=¥0 工会费=¥20 借款=¥0 备用金=¥0'],
  [
    ...(['ded_tax', '代扣税', '[本月应税]*[适用税率]'] as const),
    '本月应税=¥5600 适用税率=0.03 速算扣除=¥0 专项附加扣除=¥2000 累计减除=¥5000',
  ],
];

const TYPES: [RegExp, string, string][] = [
  [/^¥/, 'currency', '金额'],
  [/-/, 'dateTime', '日期'],
  [/\./, 'numeric', '数字'],
  [/^/, 'int', '整数'],
];

interface Usual extends ElementVariable {
  usual: string;
}

function columnsOf([tableName, name, , others]: (typeof ELEMENTS)[number], elementId: number): Usual[] {
  return ['金额=¥1000', ...others.split(' ')].map((text, place) => {
    const [nameConcept, usual] = text.split('=');
    const [, datatypeName, datatypeNameConcept] = TYPES.find(([pattern]) => pattern.test(usual)) ?? [];
    return {
      id: elementId * 10 + place,
      tableName,
      datatypeName,
      datatypeNameConcept,
      usual,
      name: place ? `col_${place}` : 'pay_value',
      nameConcept: place ? nameConcept : name,
      operation: 2,
      editType: 2,
      recurring: 1,
      entryDisabled: 0,
    };
  });
}

/** Ten elements of six columns each. Their amount comes first, under the element's own name. */
export const payElements = (): PayElement[] =>
  ELEMENTS.map((element, place) => {
    const [tableName, name, formula] = element;
    const id = 100 + place;
    return {
      id,
      name,
      tableName,
      code: tableName,
      tableId: id,
      editType: 20,
      columns: columnsOf(element, id).map(({ usual, ...column }) => column),
      pipes: PAY_SHEETS.map(({ paySheetId }) => ({
        id: paySheetId * 1000 + id,
        paySheetId,
        formulaText: formula && `[${name}]=${formula};`,
      })),
    };
  });

const numberIn = (value?: PayValue) => Number(value?.values?.[0]) || 0;

/** Formulas are sums of products here: each product is a list of numbers and of columns. */
const termsOf = (expression: string, columnOf: (key: string) => string) =>
  expression.split('+').map((term) =>
    term.split('*').map((factor) => {
      const key = /\[(.*)\]/.exec(factor)?.[1];
      return key ? columnOf(key) : Number(factor);
    }),
  );

const amount = (name: string, value: number): PayValue => ({
  name,
  values: [value.toFixed(2)],
  datatypeName: 'currency',
});

/** Gives what computes the pay of one employee after the other. Rows are never changed in place. */
export function payCalculator(elements: PayElement[], paySheetId: unknown) {
  const formulas = new Map(
    elements.map(({ tableName, columns, pipes }) => {
      const names = new Map(columns?.map(({ nameConcept, name }) => [nameConcept, name]));
      const columnOf = (key: string) => names.get(key) ?? key;
      const pipe = pipes?.find((one) => one.paySheetId === paySheetId);
      return [
        tableName,
        parseFormula(pipe?.formulaText)
          .map(({ key, right = '' }) => ({ column: columnOf(key), terms: termsOf(right, columnOf) }))
          // The amount is made of the others.
          .sort((a, b) => Number(a.column === 'pay_value') - Number(b.column === 'pay_value')),
      ];
    }),
  );
  return (row: PayRow): PayRow => {
    const sums = { ern: 0, ded: 0 };
    const elementDatas = row.elementDatas?.map((element) => {
      const values = new Map(element.dataColumns?.map((value) => [value.name, value]));
      const numberOf = (factor: string | number) =>
        typeof factor === 'number' ? factor : numberIn(values.get(factor));
      for (const { column, terms } of formulas.get(element.name) ?? []) {
        const products = terms.map((term) => term.reduce<number>((all, one) => all * numberOf(one), 1));
        const sum = products.reduce((all, one) => all + one, 0);
        // A formula may say what nobody can reckon with.
        values.set(
          column,
          Number.isNaN(sum) ? { ...amount(column, 0), formulaErr: '1' } : amount(column, sum),
        );
      }
      sums[element.name.startsWith('ern') ? 'ern' : 'ded'] += numberIn(values.get('pay_value'));
      return { ...element, dataColumns: [...values.values()] };
    });
    const net = sums.ern - sums.ded;
    return {
      ...row,
      elementDatas,
      payAmount: Number((net - (row.payAmountDone ?? 0)).toFixed(2)),
      pay: {
        name: 'pay',
        dataColumns: [amount('gross_earn', sums.ern), amount('deduction', sums.ded), amount('net_pay', net)],
      },
    };
  };
}

const USUAL = ELEMENTS.map((element, place) => ({
  name: element[0],
  columns: columnsOf(element, 100 + place),
}));

/** After so many people the usual pay repeats itself. */
export const KINDS = 90;

/** What somebody is usually paid, more at some places than at others. */
export const usualPay = (place: number): PayRow['elementDatas'] =>
  USUAL.map(({ name, columns }) => ({
    name,
    dataColumns: columns.map(({ name: column = '', datatypeName, usual }) => {
      const share = 0.8 + ((place * 37) % KINDS) / 100;
      const value = datatypeName === 'currency' ? (Number(usual.slice(1)) * share).toFixed(2) : usual;
      return { name: column, values: [value], datatypeName };
    }),
  }));

import type { PayAsk } from '@vorund/korvo-payroll-model/lib/records/request';
import { type Notices, notify } from '../chat/notify';
import { type Company, type Employee, nameIn } from './company';

type Month = Pick<PayAsk, 'year' | 'seqInYear'>;

const column = (name: string, nameConcept: string, value: string, datatypeName = 'currency') => ({
  name,
  nameConcept,
  datatypeName,
  values: [value],
});

const payElement = (name: string, nameConcept: string, amount: string, ...more: object[]) => ({
  name,
  nameConcept,
  dataColumns: [column('pay_value', '金额', amount), ...more],
});

/** Everybody earns the same here. */
const ELEMENTS = [
  payElement('ern_salary', '月薪', '16,000.00', column('base_pay', '基本工资', '12,000.00')),
  payElement('ern_overtime', '加班工资', '1,400.50', column('hours', '小时', '12.5', 'numeric')),
  payElement('ern_bonus', '奖金', '1,250.00'),
  payElement('ded_sb', '代缴社保', '1,680.00'),
  payElement('ded_fund', '代缴公积金', '1,280.00'),
  payElement('ded_tax', '代扣税', '1,452.64'),
  { name: 'ern_gc', nameConcept: '稿酬', dataColumns: [] },
];

const TOTALS = [
  column('gross_earn', '应发', '18,650.50'),
  column('deduction', '应扣', '4,412.64'),
  column('net_pay', '实发', '14,237.86'),
];

export const payAdvice = (
  { orgs }: Company,
  { enoId, fullname, pno, orgId }: Employee,
  { year, seqInYear: month }: Month,
): Notices['pay#advice'] => ({
  subject: `${year}年${month}月薪酬通知`,
  enoId,
  periodId: `${year}${String(month).padStart(2, '0')}`,
  advicePage: {
    name: fullname,
    pno,
    orgName: nameIn(orgs, orgId),
    enoId,
    year: String(year),
    month: String(month),
    elementDatas: ELEMENTS,
    pay: { name: 'pay', nameConcept: '合计', dataColumns: TOTALS },
  },
});

/** A bonus that is paid before the month's own pay. */
export const advanceOf = (company: Company, employee: Employee, month: Month) => ({
  ...payAdvice(company, employee, month).advicePage,
  elementDatas: [payElement('ern_bonus', '项目奖金', '5,000.00')],
  taxAmount: '150.00',
  payAmount: '4,850.00',
});

/** Tells everybody on a pay sheet, which is named after their unit, what they are paid. */
export function sendPayAdvices(company: Company, { paySheetName, ...month }: PayAsk) {
  const org = company.orgs.find(({ name }) => paySheetName === `${name}工资表`);
  for (const employee of company.employees) {
    if (employee.orgId !== org?.id || !employee.userId) continue;
    notify(employee, company, 'pay#advice', payAdvice(company, employee, month));
  }
}

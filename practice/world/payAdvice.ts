import { type Notices, notify } from '../chat/notify';
import { type Company, type Employee, nameIn } from './company';
import { type PayMonth, payRowOf, payrollOf } from './payroll';

/** What the pay sheet of a month has for somebody: of each element the amount, and what it comes from first. */
export function payAdvice(
  company: Company,
  employee: Employee,
  { year, seqInYear: month }: PayMonth,
): Notices['pay#advice'] {
  const { enoId, fullname, pno, orgId } = employee;
  const row = payRowOf(company, employee, { year, seqInYear: month });
  const elements = new Map(payrollOf(company).elements.map((element) => [element.tableName, element]));
  const elementDatas = row?.elementDatas?.map(({ name, dataColumns }) => {
    const { name: nameConcept, columns } = elements.get(name) ?? {};
    const shown = dataColumns?.slice(0, 2).map((column, place) => ({
      ...column,
      nameConcept: place ? columns?.find((one) => one.name === column.name)?.nameConcept : '金额',
    }));
    return { name, nameConcept, dataColumns: shown };
  });
  return {
    subject: `${year}年${month}月薪酬通知`,
    enoId,
    periodId: `${year}${String(month).padStart(2, '0')}`,
    advicePage: {
      name: fullname,
      pno,
      orgName: nameIn(company.orgs, orgId),
      enoId,
      year: String(year),
      month: String(month),
      elementDatas,
      pay: row?.pay,
    },
  };
}

/** A bonus that is paid before the month's own pay. */
export const advanceOf = (company: Company, employee: Employee, month: PayMonth) => ({
  ...payAdvice(company, employee, month).advicePage,
  elementDatas: [
    {
      name: 'ern_bonus',
      nameConcept: '项目奖金',
      dataColumns: [{ name: 'pay_value', datatypeName: 'currency', values: ['5,000.00'] }],
    },
  ],
  taxAmount: '150.00',
  payAmount: '4,850.00',
});

/** Tells people what they are paid for a month, as far as they are on its pay sheet. */
export function sendPayAdvices(company: Company, { year, seqInYear }: PayMonth, people: Employee[]) {
  for (const employee of people) {
    if (!payRowOf(company, employee, { year, seqInYear })) continue;
    notify(employee, company, 'pay#advice', payAdvice(company, employee, { year, seqInYear }));
  }
}

/** How many months of probation the law allows, by the months that a contract lasts at least. */
const LIMITS: [from: number, months: number, fault: string][] = [
  [36, 6, '劳动合同期限3年以上或无固定期限合同，试用期不得超过6个月'],
  [12, 2, '劳动合同期限1年以上不满3年，试用期不得超过2个月'],
  [3, 1, '劳动合同期限3个月以上不满1年的，试用期不得超过1个月'],
  [0, 0, '劳动合同不满三个月，不得有试用期'],
];

export function faultOfMonths(probationMonthes?: string | null, contractMonthes?: number | null) {
  if (!probationMonthes || !contractMonthes) return;
  const limit = LIMITS.find(([from]) => contractMonthes >= from);
  // What is no number is no allowed number either.
  if (limit && !(Number(probationMonthes) <= limit[1])) return limit[2];
}

const centsOf = (salary: string) => Math.round(Number(salary) * 100);

/** Four fifths are enough. Cents are exact, where 0.8 * 6888 is a little more than 5510.4. */
export const faultOfSalary = (probationSalary?: string | null, contractSalary?: string | null) =>
  probationSalary && contractSalary && !(5 * centsOf(probationSalary) >= 4 * centsOf(contractSalary))
    ? '试用期工资不得低于合同工资的80%'
    : undefined;

import type { LaborContractDetail as Contract } from '@vorund/korvo-hr-model/lib/records/laborContract';
import type { Json } from '@vorund/korvo-util';
import type { Field } from '../../../shared/records/FieldRows';
import type { FieldGroup } from '../../../shared/records/RecordView';

/** The company's own options, which say what a contract is about. */
export interface ContractOptions {
  pos_management_model?: number | null;
  labor_contract_bind_to_work_enable?: number | null;
}

const months = (count?: number) => (count ? `${count} 个月` : '');

const monthly = (amount?: number) => (typeof amount === 'number' ? `${amount} 元/月` : '');

/** A member of what the pay is made of. */
const ofPay = (title: string, member: string): Field<Contract> => ({
  title,
  value: ({ salary }) => payOf(salary)?.[member],
});

function payOf(salary?: string): Json {
  try {
    return JSON.parse(salary ?? '');
  } catch {
    return null;
  }
}

const grade: Field<Contract> = { title: '职级', value: 'gradeName' };

export function contractFields(
  { statusName }: Contract,
  { pos_management_model: byPosition, labor_contract_bind_to_work_enable: bindsToWork }: ContractOptions,
): FieldGroup<Contract>[] {
  return [
    {
      fields: [
        { title: '合同编号', value: 'contractNo' },
        { title: '合同状态', value: 'statusName' },
        { title: '雇员姓名', value: 'fullname' },
        { title: '证件类型', value: 'idTypeName' },
        { title: '证件号码', value: 'idno' },
        { title: '雇主名称', value: ({ instance }) => instance?.employOrgName },
      ],
    },
    {
      fields: [
        { title: '期限类型', value: 'limitTypeName' },
        { title: '合同期限', value: ({ monthes }) => months(monthes) },
        { title: '合同工资', value: ({ contractSalary }) => monthly(contractSalary) },
        { title: '试用期限', value: ({ probationMonthes }) => months(probationMonthes) },
        { title: '试用开始日期', value: 'probationStart', as: 'date' },
        { title: '试用截止日期', value: 'probationEnd', as: 'date' },
        { title: '试用期工资', value: ({ probationSalary }) => monthly(probationSalary) },
      ],
    },
    {
      fields: [
        { title: '工作内容', value: 'works' },
        { title: '工作地区', value: 'workRegionName' },
        { title: '工作部门', value: 'orgName' },
        { title: '职位', value: 'jobName' },
        ...(byPosition === 1 ? [{ title: '岗位', value: 'posName' } as const] : []),
        ...(bindsToWork === 1 ? [] : [grade]),
      ],
    },
    ...(bindsToWork === 1
      ? [
          {
            fields: [
              grade,
              ofPay('职阶', 'step'),
              ofPay('薪酬计划', 'salary_plan_id:name'),
              ofPay('薪制', 'salary_base_id:name'),
              ofPay('年薪', 'year_salary'),
              ofPay('分数', 'points'),
              ofPay('基本工资', 'base_pay'),
              ofPay('职位工资', 'job_pay'),
              ofPay('绩效工资', 'merit_pay'),
            ],
          },
        ]
      : []),
    {
      fields: [
        { title: '合同开始日期', value: 'dateStart', as: 'date' },
        { title: '合同截止日期', value: 'dateEnd', as: 'date' },
        { title: '约定生效日期', value: 'agreedEffectiveDate', as: 'date' },
        { title: '合同失效日期', value: 'invalidDate', as: 'date' },
        { title: `${statusName ?? ''}原因`, value: ({ flow }) => flow?.reasonName },
        { title: `${statusName ?? ''}备注`, value: ({ flow }) => flow?.comment },
      ],
    },
  ];
}

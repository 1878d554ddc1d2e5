import type { EnoAssignment, EnoSummary } from '@vorund/korvo-hr-model/lib/records/eno';
import type { PersonSummary, PersonTax } from '@vorund/korvo-hr-model/lib/records/person';
import { isOn } from '../../../components/form/BoolItem';
import { listOf } from '../../../helpers/records';
import type { Field } from '../../../shared/records/FieldRows';
import { isInForce } from '../../../shared/records/versions';

export const PERSONAL: Field<PersonSummary>[] = [
  { title: '性别', value: ({ basic }) => basic?.genderName },
  { title: '出生日期', value: ({ birth }) => birth?.birthDate, as: 'date' },
  { title: '证件号码', value: ({ basic }) => basic?.idno },
  { title: '手机', value: ({ address }) => address?.mobile },
  { title: '邮箱', value: ({ address }) => address?.email },
];

const primaryOf = (assignments?: EnoAssignment[] | null) =>
  listOf(assignments).find((one) => one.isPrimary === 1 && isInForce(one));

export function workFields(eno?: EnoSummary): (Field<EnoSummary> & { isPrimary?: boolean })[] {
  const [unit, job] = [primaryOf(eno?.orgs), primaryOf(eno?.jobs)];
  return [
    { title: '部门', value: () => unit?.orgName, isPrimary: Boolean(unit) },
    { title: '职位', value: () => job?.jobName, isPrimary: Boolean(job) },
    { title: '职级', value: ({ salary }) => salary?.gradeName },
    { title: '薪制', value: ({ salary }) => salary?.salaryBaseName },
  ];
}

export const TAX: Field<PersonTax>[] = [
  { title: '证件类型', value: 'idTypeName' },
  { title: '证件号码', value: 'idno' },
  { title: '国家地区', value: 'countryRegionName' },
  { title: '境外人员', value: ({ nonMainlandResident }) => (isOn(nonMainlandResident) ? '是' : '否') },
];

import type { PayOrgBankAccount } from '@vorund/korvo-hr-model/lib/records/org';
import type { PersonTax } from '@vorund/korvo-hr-model/lib/records/person';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { Company, Employee } from '../world/company';
import { employmentOf } from '../world/employmentFile';
import { joinNames } from '../world/joinNames';
import { fileOf } from '../world/personFile';
import { findRegion, regionResult } from '../world/regions';

const changed = new WeakMap<Employee, PersonTax>();

/** Until somebody changes it, it is what the person's other records say. */
function taxOf(company: Company, employee: Employee): PersonTax {
  const known = changed.get(employee);
  if (known) return known;
  const { basics, accounts } = fileOf(company, employee);
  const { employDate, employTypeId, firstEmploymentTypeId } = employmentOf(company, employee).instance;
  const { account, bankTypeId, bankName, provinceRegionId } =
    accounts.find(({ isPrimary }) => isPrimary) ?? {};
  const { idTypeId, idno, countryRegionId, nonMainlandResident = 0 } = basics[0];
  return {
    idTypeId,
    idno,
    countryRegionId,
    nonMainlandResident,
    isDisable: 0,
    isMartyrDependent: 0,
    isVeteran: 0,
    employDate,
    employTypeId,
    firstEmploymentTypeId,
    account,
    bankTypeId,
    bankName,
    provinceRegionId,
  };
}

function find({ employees }: Company, pid: unknown) {
  const employee = employees.find((one) => one.pid === String(pid));
  if (!employee) throw new Refusal('人员不存在或已被删除');
  return employee;
}

/** What the tax office asks of a person, and where the company pays from. */
export const tax = play<typeof hrApi>({
  personTaxRelatedGet({ pid }, { company }) {
    const employee = find(company, pid);
    const record = taxOf(company, employee);
    const provinceRegionName = findRegion(String(record.provinceRegionId))?.name;
    return { ...joinNames(record), pid, provinceRegionName };
  },
  personTaxRelatedUpdate({ taxRelated }, { company }) {
    changed.set(find(company, taxRelated.pid), taxRelated);
  },
  orgPayOrgGet: (_, { company: { orgs, regionId } }) => ({
    orgId: orgs[0].id,
    regRegion: regionResult(regionId),
  }),
  orgPayOrgBankAccountListGet: (): PayOrgBankAccount[] => [
    { id: '1', isPrimary: 1, bankTypeId: '6', bankName: '苏州分行营业部' },
  ],
});

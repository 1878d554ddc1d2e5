import type { LaborContractDetail } from '@vorund/korvo-hr-model/lib/records/laborContract';
import type { hrApi } from '@vorund/korvo-ws-api';
import dayjs, { type Dayjs } from 'dayjs';
import { play } from '../play';
import { Refusal } from '../refusal';
import { nameIn } from '../world/company';
import { employmentOf } from '../world/employmentFile';
import { joinNames } from '../world/joinNames';
import { fileOf } from '../world/personFile';
import { findRegion } from '../world/regions';
import type { Session } from '../world/sessions';

const YEARS = 3;

const day = (date: Dayjs) => date.format('YYYY-MM-DD');

/** Each contract lasts three years, and another follows it. The newest comes first. */
function contractsOf({ company, me }: Session): LaborContractDetail[] {
  const { instance } = employmentOf(company, me);
  const { probationMonthes, probationSalary } = instance;
  const [{ idTypeId, idno }] = fileOf(company, me).basics;
  const job = company.jobs.find(({ id }) => id === me.jobId);
  const contracts: LaborContractDetail[] = [];
  for (let start = dayjs(instance.employDate); start.isBefore(dayjs()); start = start.add(YEARS, 'year')) {
    const end = start.add(YEARS, 'year').subtract(1, 'day');
    const isOver = end.isBefore(dayjs(), 'day');
    const isFirst = contracts.length === 0;
    contracts.unshift({
      id: `${me.enoId}${contracts.length + 1}`,
      contractNo: `HT-${start.year()}-${me.pno}`,
      dateSigned: day(start),
      dateStart: day(start),
      dateEnd: day(end),
      agreedEffectiveDate: day(start),
      invalidDate: isOver ? day(end) : undefined,
      statusName: isOver ? '终止' : '签订',
      flow: isOver ? { reasonName: '合同期满', comment: '已续签' } : undefined,
      ...joinNames({ idTypeId, idno }),
      fullname: me.fullname,
      instance: { employOrgName: company.name },
      limitTypeName: '固定期限',
      monthes: YEARS * 12,
      contractSalary: instance.contractSalary,
      ...(isFirst &&
        probationMonthes && {
          probationMonthes,
          probationStart: day(start),
          probationEnd: day(start.add(probationMonthes, 'month').subtract(1, 'day')),
          probationSalary,
        }),
      works: job?.name,
      workRegionName: findRegion(company.regionId)?.name,
      orgName: nameIn(company.orgs, me.orgId),
      jobName: job?.name,
      gradeName: nameIn(company.grades, job?.gradeId),
    });
  }
  return contracts;
}

export const contracts = play<typeof hrApi>({
  myPersonLaborContractListGet: (_, session) => contractsOf(session),
  myPersonLaborContractDetailGet({ contractId }, session) {
    const contract = contractsOf(session).find(({ id }) => id === String(contractId));
    if (!contract) throw new Refusal('合同不存在');
    return contract;
  },
});

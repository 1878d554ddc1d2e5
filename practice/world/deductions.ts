import type { Deductions, Relative } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Employee } from './company';
import { identityNumber } from './personFile';
import { regionResult } from './regions';

type Years = Map<number, Deductions>;

const years = new WeakMap<Employee, Years>();

/** What an employee has declared, by year: everything last year, and this year only what nobody had to ask about. */
export function declaredBy(employee: Employee): Years {
  const known = years.get(employee);
  if (known) return known;
  const now = new Date().getFullYear();
  const { spouse, childrenList, lrsyBsyrs, lrsyGtsyrs, lrsyShare } = yearOf(employee, now);
  const declared = new Map([
    [now - 1, yearOf(employee, now - 1)],
    [now, { spouse, childrenList, lrsyBsyrs, lrsyGtsyrs, lrsyShare }],
  ]);
  years.set(employee, declared);
  return declared;
}

const SUZHOU = '320500';

function relative(name: string, birthDate: string, serial: number): Relative {
  return {
    name,
    idTypeId: 1,
    idTypeName: '居民身份证',
    idno: identityNumber(SUZHOU, birthDate, serial),
    birthDate,
    regionId: 156,
    regionName: '中华人民共和国',
  };
}

function yearOf({ fullname: [surname], genderId }: Employee, year: number): Deductions {
  const deductMonthFrom = `${year}-01-01`;
  const deductMonthTo = `${year}-12-01`;
  const child = relative(`${surname}一诺`, '2016-05-14', 106);
  return {
    spouse: relative('周雅宁', '1989-10-02', genderId === '1' ? 231 : 232),
    childrenList: [child],
    znjys: [
      {
        ...child,
        genderId: 1,
        eduStageId: 2,
        eduStageName: '义务教育',
        stageStartDate: '2022-09-01',
        stageEndDate: '2031-06-30',
        eduRegionId: 156,
        eduRegion: { countryId: 156, countryName: '中华人民共和国' },
        schoolName: '苏州工业园区星湾学校',
        deductionRatio: 1,
        deductMonthFrom,
        deductMonthTo,
      },
    ],
    lrsyBsyrs: [
      { ...relative(`${surname}建国`, '1958-03-21', 315), familyRelationId: 1, familyRelationName: '父亲' },
      { ...relative('陆秀英', '1960-11-08', 428), familyRelationId: 2, familyRelationName: '母亲' },
    ],
    lrsyGtsyrs: [relative(`${surname}晓梅`, '1991-07-19', 182)],
    lrsyShare: { isOnlyChild: 0, proportionType: 1, deduction: 1000 },
    zfzjs: [
      {
        leaseContractNo: `SZ-ZL-${year}-0318`,
        leaseStartMonth: `${year}-04-01`,
        leaseEndMonth: `${year + 3}-03-31`,
        lessorType: 1,
        lessorName: '顾文博',
        houseRegionId: SUZHOU,
        houseRegion: regionResult(SUZHOU),
        houseAddress: '星湖街218号6幢1204室',
        primaryWorkRegionId: SUZHOU,
        primaryWorkRegion: regionResult(SUZHOU),
        deductMonthFrom,
        deductMonthTo,
      },
    ],
    zyzgs: [
      {
        qualificationType: 2,
        certificateId: 10,
        certificateName: '经济专业技术资格',
        certificateNo: `JJ${year}320500417`,
        issueDate: `${year}-03-15`,
        issueOrgName: '江苏省人力资源和社会保障厅',
      },
    ],
  };
}

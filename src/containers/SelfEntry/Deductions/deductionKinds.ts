import type { DeductionCounts, Deductions } from '@vorund/korvo-payroll-model/lib/records/deduction';
import * as Icons from '../../../components/icons';
import { listOf } from '../../../helpers/records';
import { navigation } from '../../../navigation/navigation';
import type { FiledYears } from '../../../navigation/params/deductions';
import { childrenAmong, correctedIn } from './Family/childrenAmong';
import { isEmpty } from './filledIn';

/** Takes what has changed, or tells it by what is there now. */
export type Change = (patch: Deductions | ((now: Deductions) => Deductions)) => void;

export interface Counts extends DeductionCounts {
  childCount?: number;
}

export interface DeductionKind {
  title: string;
  Icon: Icons.Icon;
  /** How many there are, and of what. */
  count: [keyof Counts, unit: string];
  filedRoute: keyof FiledYears;
  /** Opens what is declared of it, and takes each change back. */
  edit(declared: Deductions, change: Change): void;
}

/** A year as the company counts it. */
export const countsOf = (declared: Deductions): Counts => ({
  spouseCount: isEmpty(declared.spouse) ? 0 : 1,
  childCount: listOf(declared.childrenList).length,
  childEduCount: listOf(declared.znjys).length,
  oldCount: listOf(declared.lrsyBsyrs).length,
  houseLeaseCount: listOf(declared.zfzjs).length,
  buyHouseCount: isEmpty(declared.dkzf) ? 0 : 1,
  continueEduCount: listOf(declared.xljys).length + listOf(declared.zyzgs).length,
});

export const DEDUCTIONS: DeductionKind[] = [
  {
    title: '子女教育支出',
    Icon: Icons.IconZxfjkcChildrenEdu,
    count: ['childEduCount', '人'],
    filedRoute: 'SelfTaxZxfjkcChildEducation',
    edit: ({ znjys, childrenList }, change) =>
      navigation.navigate('SelfTaxZxfjkcEntryChildEducation', {
        records: listOf(znjys),
        onChange: (znjys) =>
          change((now) => ({
            znjys,
            childrenList: correctedIn(listOf(now.childrenList), listOf(now.znjys), znjys),
          })),
        beginnings: (list) => childrenAmong([...list, ...listOf(childrenList)]),
      }),
  },
  {
    title: '赡养老人支出',
    Icon: Icons.IconZxfjkcSylr,
    count: ['oldCount', '人'],
    filedRoute: 'SelfTaxZxfjkcElderly',
    edit: ({ lrsyBsyrs, lrsyGtsyrs, lrsyShare }, onDone) =>
      navigation.navigate('SelfTaxZxfjkcEntryElderly', {
        record: { lrsyBsyrs, lrsyGtsyrs, lrsyShare },
        onDone,
      }),
  },
  {
    title: '住房租金支出',
    Icon: Icons.IconZxfjkcZfzj,
    count: ['houseLeaseCount', '处'],
    filedRoute: 'SelfTaxZxfjkcHouseLease',
    edit: ({ zfzjs }, change) =>
      navigation.navigate('SelfTaxZxfjkcEntryHouseLease', {
        records: listOf(zfzjs),
        onChange: (zfzjs) => change({ zfzjs }),
      }),
  },
  {
    title: '住房贷款利息支出',
    Icon: Icons.IconZxfjkcZfdk,
    count: ['buyHouseCount', '笔'],
    filedRoute: 'SelfTaxZxfjkcHouseLoan',
    edit: ({ dkzf, zfdks }, onDone) =>
      navigation.navigate('SelfTaxZxfjkcEntryHouseLoan', {
        record: { dkzf, zfdks },
        onDone,
        onRemove: () => onDone({ dkzf: {}, zfdks: [] }),
      }),
  },
  {
    title: '继续教育支出',
    Icon: Icons.IconZxfjkcJxjy,
    count: ['continueEduCount', '项'],
    filedRoute: 'SelfTaxZxfjkcContinuingEducation',
    edit: ({ xljys, zyzgs }, onDone) =>
      navigation.navigate('SelfTaxZxfjkcEntryContinuingEducation', { record: { xljys, zyzgs }, onDone }),
  },
];

export const SPOUSE: DeductionKind = {
  title: '我的配偶',
  Icon: Icons.IconSelfPerson,
  count: ['spouseCount', '人'],
  filedRoute: 'SelfTaxZxfjkcLinkman',
  edit: ({ spouse }, change) =>
    navigation.navigate('SelfTaxZxfjkcEntryLinkman', {
      record: isEmpty(spouse) ? undefined : spouse,
      onDone: (spouse) => change({ spouse }),
      onRemove: () => change({ spouse: {} }),
    }),
};

export const CHILDREN: DeductionKind = {
  title: '我的子女',
  Icon: Icons.IconSelfPerson,
  count: ['childCount', '人'],
  filedRoute: 'SelfTaxZxfjkcChild',
  edit: ({ childrenList, znjys }, change) =>
    navigation.navigate('SelfTaxZxfjkcEntryChild', {
      records: listOf(childrenList),
      onChange: (childrenList) =>
        change((now) => ({
          childrenList,
          znjys: correctedIn(listOf(now.znjys), listOf(now.childrenList), childrenList),
        })),
      beginnings: (list) => childrenAmong(listOf(znjys), list),
    }),
};

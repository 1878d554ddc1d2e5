import type {
  ChildEducation,
  Deductions,
  DiplomaEducation,
  Elder,
  HouseLease,
  QualiEducation,
  Relative,
} from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { HeldList, HeldRecord } from './held';

/** One record as the company has it. */
export interface Filed<R> {
  record: R;
}

/** Parts of a year that are declared together. */
export type ElderlySupport = Pick<Deductions, 'lrsyBsyrs' | 'lrsyGtsyrs' | 'lrsyShare'>;
export type HousePurchase = Pick<Deductions, 'dkzf' | 'zfdks'>;
export type ContinuingEducation = Pick<Deductions, 'xljys' | 'zyzgs'>;

/** What the company has of one year, kind by kind. */
export type FiledYears = Record<
  | 'SelfTaxZxfjkcLinkman'
  | 'SelfTaxZxfjkcChild'
  | 'SelfTaxZxfjkcChildEducation'
  | 'SelfTaxZxfjkcElderly'
  | 'SelfTaxZxfjkcHouseLease'
  | 'SelfTaxZxfjkcHouseLoan'
  | 'SelfTaxZxfjkcContinuingEducation',
  { year: number }
>;

export type DeductionParams = FiledYears & {
  SelfTaxZxfjkc: undefined;
  SelfTaxZxfjkcChildDetail: Filed<ChildEducation>;
  SelfTaxZxfjkcChildEducationDetail: Filed<ChildEducation>;
  SelfTaxZxfjkcElderlyDetail: Filed<Elder>;
  SelfTaxZxfjkcShareSupporterDetail: Filed<Relative>;
  SelfTaxZxfjkcHouseLeaseDetail: Filed<HouseLease>;

  SelfTaxZxfjkcEntry: undefined;
  SelfTaxZxfjkcEntryLinkman: HeldRecord<Relative>;
  SelfTaxZxfjkcEntryLinkmanEdit: HeldRecord<Relative>;
  SelfTaxZxfjkcEntryChild: HeldList<Relative>;
  SelfTaxZxfjkcEntryChildDetail: HeldRecord<Relative>;
  SelfTaxZxfjkcEntryChildEdit: HeldRecord<Relative>;
  SelfTaxZxfjkcEntryChildEducation: HeldList<ChildEducation>;
  SelfTaxZxfjkcEntryChildEducationDetail: HeldRecord<ChildEducation>;
  SelfTaxZxfjkcEntryChildEducationEdit: HeldRecord<ChildEducation>;
  SelfTaxZxfjkcEntryElderly: HeldRecord<ElderlySupport>;
  SelfTaxZxfjkcEntryElderlyDetail: HeldRecord<Elder>;
  SelfTaxZxfjkcEntryElderlyEdit: HeldRecord<Elder>;
  SelfTaxZxfjkcEntryShareSupporterDetail: HeldRecord<Relative>;
  SelfTaxZxfjkcEntryShareSupporterEdit: HeldRecord<Relative>;
  SelfTaxZxfjkcEntrySupportShareEdit: HeldRecord<Deductions['lrsyShare'] & object>;
  SelfTaxZxfjkcEntryHouseLease: HeldList<HouseLease>;
  SelfTaxZxfjkcEntryHouseLeaseDetail: HeldRecord<HouseLease>;
  SelfTaxZxfjkcEntryHouseLeaseEdit: HeldRecord<HouseLease>;
  SelfTaxZxfjkcEntryHouseLoan: HeldRecord<HousePurchase>;
  SelfTaxZxfjkcEntryHouseLoanEdit: HeldRecord<HousePurchase>;
  SelfTaxZxfjkcEntryContinuingEducation: HeldRecord<ContinuingEducation>;
  SelfTaxZxfjkcEntryDiplomaEducationEdit: HeldRecord<DiplomaEducation>;
  SelfTaxZxfjkcEntryQualiEducationEdit: HeldRecord<QualiEducation>;
};

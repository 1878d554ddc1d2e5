import type { RegionPath } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { Choice, Id } from '@vorund/korvo-util';

/** The special additional tax deductions of one person in one year. */
export interface Deductions {
  year?: number;
  /** An empty record stands for none. */
  spouse?: Relative;
  childrenList?: Relative[] | null;
  znjys?: ChildEducation[] | null;
  /** The supported elderly, those who support them too, and how they share. */
  lrsyBsyrs?: Elder[] | null;
  lrsyGtsyrs?: Relative[] | null;
  lrsyShare?: SupportShare;
  zfzjs?: HouseLease[] | null;
  /** An empty record stands for none. */
  dkzf?: HouseBuy;
  zfdks?: HouseLoan[] | null;
  xljys?: DiplomaEducation[] | null;
  zyzgs?: QualiEducation[] | null;
}

/** How many deductions a person has of each kind. */
export interface DeductionCounts {
  spouseCount?: number;
  childEduCount?: number;
  oldCount?: number;
  houseLeaseCount?: number;
  buyHouseCount?: number;
  continueEduCount?: number;
}

/** The region is a nationality. */
export interface Relative extends Choice<'idType' | 'region'> {
  name?: string | null;
  idno?: string | null;
  birthDate?: string | null;
}

export interface Elder extends Relative, Choice<'familyRelation'> {}

/** The months that the service works out. */
interface Deducted {
  deductMonthFrom?: string;
  deductMonthTo?: string;
}

/** A child at one stage of education. */
export interface ChildEducation extends Relative, Deducted, Choice<'eduStage'> {
  /** 2 a son, 1 a daughter. */
  genderId?: number | null;
  stageStartDate?: string | null;
  stageEndDate?: string | null;
  /** Of an education that ended early. */
  eduEndDate?: string | null;
  eduRegionId?: Id | null;
  eduRegion?: Choice<'country'>;
  schoolName?: string | null;
  /** The person's own share. */
  deductionRatio?: number;
}

export interface SupportShare {
  /** 1 for an only child, who deducts all. */
  isOnlyChild?: number;
  /** 1 equal shares, 2 by agreement, 3 as the supported person says. */
  proportionType?: number | null;
  /** Yuan a month. */
  deduction?: number | null;
}

export interface HouseLease extends Deducted, Choice<'lessorIdType'> {
  leaseContractNo?: string | null;
  leaseStartMonth?: string | null;
  leaseEndMonth?: string | null;
  /** 1 a person, 2 an organisation. */
  lessorType?: number | null;
  lessorName?: string;
  lessorIdno?: string;
  houseRegionId?: Id | null;
  houseRegion?: RegionPath;
  houseAddress?: string | null;
  primaryWorkRegionId?: Id | null;
  primaryWorkRegion?: RegionPath;
}

/** The house bought with a loan. */
export interface HouseBuy extends Choice<'houseRegion'> {
  houseRegion?: RegionPath;
  houseAddress?: string | null;
  /** 1 title certificate, 2 real-estate certificate, 3 purchase contract, 4 pre-sale contract. */
  houseCertificateType?: number | null;
  houseCertificateNo?: string | null;
  /** 1 when the person is the borrower. */
  isBorrower?: number;
  /** 0.5 where a loan from before the marriage is deducted half by each spouse. */
  deductionRatio?: number;
}

export interface HouseLoan extends Deducted, Choice<'bankType'> {
  /** 1 housing-fund loan, 2 commercial loan. */
  loanType?: number;
  loanContractNo?: string | null;
  firstRepaymentDate?: string | null;
  loanMonthes?: string | number | null;
}

export interface DiplomaEducation extends Choice<'eduStage'> {
  eduStartMonth?: string | null;
  eduEndMonth?: string | null;
}

export interface QualiEducation extends Choice<'certificate'> {
  /** Professional-technical: 1 entry, 2 level assessment; skilled worker: 3 entry, 4 level assessment. */
  qualificationType?: number | null;
  certificateNo?: string | null;
  issueDate?: string | null;
  issueOrgName?: string | null;
}

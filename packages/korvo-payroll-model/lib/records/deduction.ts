import type { RegionPath } from '@vorund/korvo-basic-model/lib/records/dictionary';

/** The special additional tax deductions of one person in one year. */
export interface Deductions {
  /** An empty record stands for none. */
  spouse?: Relative;
  childrenList?: Relative[] | null;
  znjys?: ChildEducation[] | null;
  /** The supported elderly, those who support them too, and how they share. */
  lrsyBsyrs?: Relative[] | null;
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

export interface Relative {
  name?: string;
  idTypeName?: string;
  idno?: string;
  birthDate?: string;
  regionName?: string;
  /** Of a supported elderly person. */
  familyRelationName?: string;
}

/** A child at one stage of education. */
export interface ChildEducation extends Relative {
  eduStageName?: string;
  stageStartDate?: string;
  stageEndDate?: string;
  eduEndDate?: string;
  eduRegion?: RegionPath;
  schoolName?: string;
  /** The person's own share. */
  deductionRatio?: number;
  deductMonthFrom?: string;
  deductMonthTo?: string;
}

export interface SupportShare {
  /** 1 for an only child, who deducts all. */
  isOnlyChild?: number;
  /** 1 equal shares, 2 by agreement, 3 as the supported person says. */
  proportionType?: number;
  /** Yuan a month. */
  deduction?: number;
}

export interface HouseLease {
  leaseContractNo?: string;
  leaseStartMonth?: string;
  leaseEndMonth?: string;
  /** 1 a person, 2 an organisation. */
  lessorType?: number;
  lessorName?: string;
  lessorIdTypeName?: string;
  lessorIdno?: string;
  houseRegion?: RegionPath;
  houseAddress?: string;
  primaryWorkRegion?: RegionPath;
  deductMonthFrom?: string;
  deductMonthTo?: string;
}

/** The house bought with a loan. */
export interface HouseBuy {
  houseRegionId?: string;
  houseRegionName?: string;
  houseAddress?: string;
  /** 1 title certificate, 2 real-estate certificate, 3 purchase contract, 4 pre-sale contract. */
  houseCertificateType?: number;
  houseCertificateNo?: string;
  /** 1 when the person is the borrower. */
  isBorrower?: number;
  /** 0.5 where a loan from before the marriage is deducted half by each spouse. */
  deductionRatio?: number;
}

export interface HouseLoan {
  /** 1 housing-fund loan, 2 commercial loan. */
  loanType?: number;
  bankTypeName?: string;
  loanContractNo?: string;
  firstRepaymentDate?: string;
  loanMonthes?: number;
  deductMonthFrom?: string;
  deductMonthTo?: string;
}

export interface DiplomaEducation {
  eduStageName?: string;
  eduStartMonth?: string;
  eduEndMonth?: string;
}

export interface QualiEducation {
  /** Professional-technical: 1 entry, 2 level assessment; skilled worker: 3 entry, 4 level assessment. */
  qualificationType?: number;
  certificateName?: string;
  certificateNo?: string;
  issueDate?: string;
  issueOrgName?: string;
}

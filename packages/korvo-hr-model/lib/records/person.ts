import type { RegionPath } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { Choice, Id } from '@vorund/korvo-util';

type YesNo = 0 | 1 | '0' | '1' | boolean;

interface Version {
  id?: Id;
  pid?: string;
  dateFrom?: string;
  /** Absent while the version is in force. */
  dateTo?: string;
}

/** The identity document, and what counts for the person's tax. */
export interface TaxStatus extends Choice<'idType' | 'countryRegion' | 'disability'> {
  idno?: string;
  nonMainlandResident?: YesNo;
  isDisable?: YesNo;
  disabledIdno?: string;
  isMartyrDependent?: YesNo;
  martyrDependentIdno?: string;
  isVeteran?: YesNo;
  militaryRetireDate?: string;
}

export interface PersonBasic
  extends Version,
    TaxStatus,
    Choice<'gender' | 'maritalStatus' | 'profTitle' | 'politicsStatus'> {
  name?: string;
  nickname?: string;
  nameUsed?: string;
  nameCn?: string;
  title?: string;
  avatarFileId?: string;
  avatarFilePath?: string;
  partyDate?: string;
  firstEmpDate?: string;
  isRuralDomicile?: YesNo;
}

export interface PersonIdentity
  extends Choice<'gender' | 'nation' | 'motherLang' | 'bloodType' | 'eyeColor' | 'hairColor' | 'skinColor'> {
  id?: Id;
  userId?: string;
  pno?: string;
  name?: string;
  birthDate?: string;
  birthRegion?: RegionPath;
  /** What a save sends for `birthRegion`. */
  birthRegionId?: Id;
  birthLoc?: string;
  animalSignName?: string;
  starSignName?: string;
}

export interface PersonAddress extends Version {
  mobile?: string;
  email?: string;
  phone?: string;
  wechat?: string;
  region?: RegionPath;
  /** What a save sends for `region`. */
  regionId?: Id;
  address?: string;
  postCode?: string;
  domicileRegion?: RegionPath;
  /** What a save sends for `domicileRegion`. */
  domicileRegionId?: Id;
  domicileAddress?: string;
}

export interface PersonEdu extends Choice<'edu' | 'degree' | 'school' | 'major'> {
  id?: Id;
  pid?: string;
  startDate?: string;
  endDate?: string;
}

export interface Linkman extends Choice<'gender' | 'idType' | 'socialRelation'> {
  id?: Id;
  /** The contact's own. */
  pid?: string;
  name?: string;
  birthDate?: string;
  idno?: string;
  mobile?: string;
  email?: string;
  phone?: string;
  weChat?: string;
  alipay?: string;
  isPrimary?: YesNo;
  personAddress?: string;
  /** Absent while the person is a contact. */
  dateTo?: string;
}

type Measure = number | string | null;

export interface Physiology extends Version {
  height?: Measure;
  weight?: Measure;
  waistCircumference?: Measure;
  chestCircumference?: Measure;
}

export interface Bank extends Choice<'bankType' | 'provinceRegion'> {
  account?: string;
  /** The branch. */
  bankName?: string;
}

export interface PersonBankAccount extends Version, Bank {
  /** The holder's. */
  name?: string;
  comment?: string;
  isPrimary?: YesNo;
}

export interface PersonTax extends TaxStatus, Bank, Choice<'employType' | 'firstEmploymentType'> {
  employDate?: string;
}

export interface Picture {
  id: Id;
  name?: string;
  path: string;
  size?: number;
  width?: number;
  height?: number;
}

export interface PicturesOfType {
  pictureTypeId: number;
  pictureList: Picture[] | null;
}

/** A copy among what a person enters. */
export interface EnteredPicture {
  fileId: Id;
  pictureTypeId: number;
  file: Picture;
}

export interface PersonSummary {
  pid?: string;
  name?: string;
  basic?: PersonBasic;
  birth?: PersonIdentity;
  address?: PersonAddress;
  edus?: PersonEdu[] | null;
  physiology?: Physiology;
  linkMans?: Linkman[] | null;
  bankAccounts?: PersonBankAccount[] | null;
  pictures?: EnteredPicture[] | null;
  attachments?: { id: Id; name?: string; path?: string }[];
}

export interface PersonAttribute {
  pno?: string;
  name?: string;
  sealed?: YesNo;
}

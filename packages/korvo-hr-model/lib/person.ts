import {
  absent,
  act,
  defineModel,
  type Envelope,
  failureOf,
  type Id,
  type Json,
  load,
  own,
  SUCCESS,
  succeeded,
  type Tools,
} from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';
import type {
  Linkman,
  PersonAddress,
  PersonAttribute,
  PersonBankAccount,
  PersonBasic,
  PersonEdu,
  PersonIdentity,
  PersonSummary,
  PersonTax,
  Physiology,
  Picture,
  PicturesOfType,
} from './records/person';
import type { ProfileSummary } from './records/profile';

const initial = {
  personLaborContract: null as Json,
  personAttribute: null as PersonAttribute | null,
  enos: [] as Json[],
  personSearchResult: [] as Json[],
  personRoleList: [] as { id: Id; roleId: Id; roleName?: string; dateFrom?: string }[],
  personSealList: [] as Json[],
  personSummary: null as PersonSummary | null,
  personProfileSummary: null as ProfileSummary | null,
  personBasicList: [] as PersonBasic[],
  personBasic: null as PersonBasic | null,
  personBasicRec: null as PersonBasic | null,
  personIdentityInfor: null as PersonIdentity | null,
  personAddressList: [] as PersonAddress[],
  personAddress: null as PersonAddress | null,
  personAddressRec: null as PersonAddress | null,
  personEduList: [] as PersonEdu[],
  personLinkmanList: [] as Linkman[],
  personLinkman: null as Linkman | null,
  personPhysiologyList: [] as Physiology[],
  personBankAcountList: [] as PersonBankAccount[],
  personBankAcount: null as PersonBankAccount | null,
  personPictureList: [] as Picture[],
  personPictureListBatchGetResultSet: [] as PicturesOfType[],
  personAttachmentList: [] as Json[],
  personTaxRelated: [] as PersonTax,
  userInfo: null as { mobile?: string } | null,
};

/** These two are there once they have been loaded. */
const state: typeof initial & { personPhysiology?: Physiology; personPhysiologyRec?: Physiology } = initial;

/** Reads one type after another; a type that fails is left out, and the last failure is told. */
async function readPictures({ payload, put, call, settle }: Tools) {
  const read = payload.context === 'self' ? hrApi.myPersonPictureListGet : hrApi.personPictureListGet;
  const pictures: PicturesOfType[] = [];
  let failure: Envelope | undefined;
  for (const pictureTypeId of payload.pictureTypeIds) {
    const answer = await call(read, { ...payload, pictureTypeId }).catch(failureOf);
    if (succeeded(answer)) pictures.push({ pictureTypeId, pictureList: answer.data });
    else failure = answer;
  }
  settle(failure ?? { code: SUCCESS, description: null, data: pictures });
  put({ type: 'updateState', payload: { personPictureListBatchGetResultSet: pictures } });
}

export const person = defineModel('person', '人员', {
  state,
  effects: {
    getPno: act(hrApi.personGetPno),
    laborContractGet: load(hrApi.laborContractGet, 'personLaborContract'),
    attribute: load(hrApi.personAttributeGet, 'personAttribute', { self: hrApi.myPersonAttributeGet }),
    enos: load(hrApi.employeeEnosGet, 'enos'),
    search: load(hrApi.personSearch, 'personSearchResult', { flag: 'searching' }),
    pnoUpdate: act(hrApi.personPnoUpdate),
    roleList: load(basicApi.sysUserRoleListGet, 'personRoleList'),
    sealList: load(hrApi.personSealListGet, 'personSealList'),
    seal: act(hrApi.personSeal),
    unseal: act(hrApi.personUnseal),
    summaryGet: load(hrApi.personGet, 'personSummary', { self: hrApi.myPersonGet }),
    profileSummaryGet: load(absent('personGetProfile', 'pid effectDate'), 'personProfileSummary', {
      self: absent('myPersonGetProfile', 'effectDate'),
    }),
    basicList: load(hrApi.personBasicListGet, 'personBasicList', { self: hrApi.myPersonBasicListGet }),
    basicGet: load(hrApi.personBasicGet, 'personBasic', { self: hrApi.myPersonBasicGet }),
    basicRec: load(hrApi.personBasicRecGet, 'personBasicRec'),
    basicUpdate: act(hrApi.personBasicUpdate, { flag: 'updatingPersonBasic' }),
    basicChange: act(hrApi.personBasicChange, { flag: 'changingPersonBasic' }),
    basicChangeBack: act(hrApi.personBasicChangeBack),
    basicAdd: act(hrApi.personBasicAdd),
    deleteHistoryBasic: act(hrApi.personDeleteHistoryBasic),
    updateHistoryBasic: act(hrApi.personUpdateHistoryBasic),
    identityInfor: load(hrApi.personIdentityInforGet, 'personIdentityInfor', {
      self: hrApi.myPersonIdentityInforGet,
    }),
    identityInforUpdate: act(hrApi.personIdentityInforUpdate),
    identityPhyUpdate: act(hrApi.personIdentityPhyUpdate),
    address: load(hrApi.personAddressGet, 'personAddress', { self: hrApi.myPersonAddressGet }),
    addressList: load(hrApi.personAddressListGet, 'personAddressList', {
      self: hrApi.myPersonAddressListGet,
    }),
    addressRec: load(hrApi.personAddressRecGet, 'personAddressRec', { self: hrApi.myPersonAddressRecGet }),
    addressUpdate: act(hrApi.personAddressUpdate),
    addressChange: act(hrApi.personAddressChange),
    addressChangeBack: act(hrApi.personAddressChangeBack),
    eduList: load(hrApi.personEduListGet, 'personEduList', { self: hrApi.myPersonEduListGet }),
    eduAdd: act(hrApi.personEduAdd),
    eduUpdate: act(hrApi.personEduUpdate),
    eduDelete: act(hrApi.personEduDelete),
    linkmanList: load(hrApi.personLinkmanListGet, 'personLinkmanList', {
      self: hrApi.myPersonLinkmanListGet,
    }),
    linkmanGet: load(hrApi.personLinkmanGet, 'personLinkman', { self: hrApi.myPersonLinkmanGet }),
    linkmanAdd: act(hrApi.personLinkmanAdd),
    linkmanDelete: act(hrApi.personLinkmanDelete),
    linkmanUpdate: act(hrApi.personLinkmanUpdate),
    physiologyList: load(hrApi.personPhysiologyListGet, 'personPhysiologyList', {
      self: hrApi.myPersonPhysiologyListGet,
    }),
    physiology: load(hrApi.personPhysiologyGet, 'personPhysiology', {
      flag: false,
      self: hrApi.myPersonPhysiologyGet,
    }),
    physiologyRec: load(hrApi.personPhysiologyRecGet, 'personPhysiologyRec', { flag: false, also: 'pid' }),
    physiologyAdd: act(hrApi.personPhysiologyAdd),
    physiologyUpdate: act(hrApi.personPhysiologyUpdate),
    physiologyChange: act(hrApi.personPhysiologyChange),
    physiologyChangeBack: act(hrApi.personPhysiologyChangeBack),
    bankAcountList: load(hrApi.personBankAcountListGet, 'personBankAcountList', {
      self: hrApi.myPersonBankAcountListGet,
      also: 'effectDate',
    }),
    bankAcount: load(hrApi.personBankAcountGet, 'personBankAcount', { self: hrApi.myPersonBankAcountGet }),
    bankAcountAdd: act(hrApi.personBankAcountAdd),
    bankAcountDelete: act(hrApi.personBankAcountDelete),
    bankAcountUpdate: act(hrApi.personBankAcountUpdate),
    bankAcountInactiveSet: act(hrApi.personBankAcountInactiveSet),
    bankAcountActiveSet: act(hrApi.personBankAcountActiveSet),
    bankAcountPrimarySet: act(hrApi.personBankAcountPrimarySet),
    pictureList: load(hrApi.personPictureListGet, 'personPictureList', {
      self: hrApi.myPersonPictureListGet,
    }),
    pictureListBatchGet: own('sessionId pid effectDate pictureTypeIds context', readPictures, {
      flag: 'loadingPersonPictureListBatch',
    }),
    pictureAdd: act(hrApi.personPictureAdd),
    pictureDelete: act(hrApi.personPictureDelete),
    attachmentList: load(absent('personAttachmentListGet', 'pid effectDate'), 'personAttachmentList'),
    attachmentAdd: act(absent('personAttachmentAdd', 'pid effectDate file')),
    attachmentDelete: act(absent('personAttachmentDelete', 'pid file')),
    taxRelatedGet: load(hrApi.personTaxRelatedGet, 'personTaxRelated'),
    taxRelatedUpdate: act(hrApi.personTaxRelatedUpdate),
    userInfoGet: load(hrApi.personUserGet, 'userInfo'),
    selfEntryAsk: act(hrApi.personSelfEntryAsk),
    selfEntryAccept: act(hrApi.personSelfEntryAccept),
  },
});

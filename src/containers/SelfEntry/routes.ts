import { screen } from '../../navigation/screen';

export const selfEntryRoutes = {
  PersonalData: screen(() => require('./PersonalData'), '填报个人资料'),
  SelfPersonEntry: screen(() => require('./SelfPersonEntry'), '填报个人信息'),
  SelfPersonBasicEntry: screen(() => ({ default: require('./singleRecords').basic.edit }), '基本信息'),
  SelfPersonIdentityEntry: screen(() => ({ default: require('./singleRecords').birth.edit }), '出生信息'),
  SelfPersonAddressEntry: screen(() => ({ default: require('./singleRecords').address.edit }), '联系信息'),
  SelfPersonEduEntry: screen(() => ({ default: require('./edus').edus.list }), '学历教育'),
  SelfPersonEduEntryEdit: screen(() => ({ default: require('./edus').edus.edit })),
  SelfPersonLinkMansEntry: screen(() => ({ default: require('./linkMans').linkMans.list }), '联系人'),
  SelfPersonLinkMansDetailEntry: screen(() => ({ default: require('./linkMans').linkMans.detail }), '联系人'),
  SelfPersonLinkMansEntryEdit: screen(() => ({ default: require('./linkMans').linkMans.edit })),
  SelfPersonPhysiologyEntry: screen(() => require('./SelfPersonPhysiologyEntry'), '生理信息'),
  SelfPersonPhysiologyEntryEdit: screen(() => require('./SelfPersonPhysiologyEntryEdit')),
  SelfPersonBankAcountEntry: screen(() => ({ default: require('./accounts').accounts.list }), '银行账户'),
  SelfPersonBankAcountEntryEdit: screen(() => ({ default: require('./accounts').accounts.edit })),
  SelfPersonPictureEntry: screen(() => require('./SelfPersonPictureEntry'), '复印件'),
};

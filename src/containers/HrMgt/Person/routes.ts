import { screen } from '../../../navigation/screen';

export const personRoutes = {
  PersonBasicEdit: screen(() => require('./PersonBasicEdit')),
  PersonalBasicChange: screen(() => require('./PersonBasicEdit')),
  PersonalBasicHistory: screen(() => require('./PersonalBasicHistory'), '个人历史信息'),
  PersonalAddressEdit: screen(() => require('./PersonalAddressEdit'), '联系信息'),
  PersonalAddressChange: screen(() => require('./PersonalAddressEdit'), '变更联系信息'),
  PersonalAddressHistory: screen(() => require('./PersonalAddressHistory'), '联系信息历史信息'),
  PersonalBankAccountAdd: screen(() => require('./PersonalBankAccountEdit'), '添加银行账户'),
  PersonalBankAccountEdit: screen(() => require('./PersonalBankAccountEdit'), '编辑银行账号'),
  PersonalBankAccountDetail: screen(() => require('./PersonalBankAccountDetail')),
  PersonalIdentityEdit: screen(() => require('./PersonalIdentityEdit'), '编辑出生信息'),
  PersonalLinkmanAdd: screen(() => require('./PersonalLinkmanAdd'), '添加联系人'),
  PersonalLinkmanEdit: screen(() => require('./PersonalLinkmanEdit'), '编辑联系人'),
  PersonalLinkmanDetail: screen(() => require('./PersonalLinkmanDetail')),
  PersonEduEdit: screen(() => require('./PersonEduEdit')),
  PersonalColorInfoEdit: screen(() => require('./PersonalColorInfoEdit'), '先天生理信息'),
  PersonalBWHInfoEdit: screen(() => require('./PersonalBWHInfoEdit'), '后天生理信息'),
  PersonalBWHInfoChange: screen(() => require('./PersonalBWHInfoEdit'), '后天生理信息变更'),
};

import { screen } from '../../../navigation/screen';

export const peopleRoutes = {
  Employee: screen(() => require('./Employee'), '人员'),
  PersonAdd: screen(() => require('./PersonAdd'), '注册员工'),
  Person: screen(() => require('./Person')),
  PnoEdit: screen(() => require('./PnoEdit'), '修改工号'),
  PersonPnoEdit: screen(() => require('./PnoEdit'), '修改工号'),
  PersonUserRole: screen(() => require('./PersonUserRole'), '用户权限'),
  PersonTaxRelated: screen(() => require('./PersonTaxRelated'), '涉税信息'),
  PersonTaxRelatedEdit: screen(() => require('./PersonTaxRelatedEdit'), '编辑涉税信息'),
};

import { screen } from '../../../navigation/screen';

export const peopleRoutes = {
  Employee: screen(() => require('./Employee'), '人员'),
  PersonAdd: screen(() => require('./PersonAdd'), '注册员工'),
};

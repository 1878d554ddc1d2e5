import { screen } from '../../../navigation/screen';

export const profileRoutes = {
  PersonProfile: screen(() => require('./PersonProfile'), '工作适任信息'),
  PersonProfileEdu: screen(() => require('./PersonProfileEdu')),
  PersonProfileEduEdit: screen(() => require('./PersonProfileEduEdit')),
};

import { screen } from '../../../navigation/screen';

export const organisationRoutes = {
  Org: screen(() => require('./Org'), '部门'),
  Grade: screen(() => require('./Grade'), '职级设置'),
  GradeEdit: screen(() => require('./GradeEdit')),
};

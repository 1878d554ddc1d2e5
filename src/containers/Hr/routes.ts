import { screen } from '../../navigation/screen';

export const hrRoutes = {
  Grade: screen(() => require('./Grade'), '职级设置'),
  GradeEdit: screen(() => require('./GradeEdit')),
};

import { screen } from '../../navigation/screen';

export const hrMgtRoutes = {
  Grade: screen(() => require('./Grade'), '职级设置'),
  GradeEdit: screen(() => require('./GradeEdit')),
};

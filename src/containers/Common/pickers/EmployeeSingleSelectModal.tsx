import type { ScreenProps } from '../../../navigation/routes';
import { EmployeePicker } from './EmployeePicker';
import { PlainRow } from './EmployeeRow';
import { byDictionary } from './employeeRows';

export default ({ navigation, route }: ScreenProps<'EmployeeSingleSelectModal'>) => (
  <EmployeePicker
    params={route.params}
    goBack={navigation.goBack}
    sectionsOf={byDictionary}
    Row={PlainRow}
    caption="选中："
  />
);

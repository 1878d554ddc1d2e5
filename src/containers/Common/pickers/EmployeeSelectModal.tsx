import type { ScreenProps } from '../../../navigation/routes';
import { EmployeePicker } from './EmployeePicker';
import { PortraitRow } from './EmployeeRow';
import { byReading } from './employeeRows';

export default ({ navigation, route }: ScreenProps<'EmployeeSelectModal'>) => (
  <EmployeePicker
    params={route.params}
    goBack={navigation.goBack}
    sectionsOf={byReading}
    Row={PortraitRow}
    canClear
  />
);

import type { ScreenProps } from '../../../navigation/routes';
import { EmployeeDirectory } from '../../../shared/employees/EmployeeDirectory';
import { useAddInHeader } from '../../../shared/records/RecordHeader';

/** Everybody in the company. */
export default function Employee({ navigation }: ScreenProps<'Employee'>) {
  const add = () => navigation.navigate('PersonAdd');
  useAddInHeader('员工', add);
  return <EmployeeDirectory />;
}

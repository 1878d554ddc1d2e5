import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { EmployeeDirectory } from '../../../shared/employees/EmployeeDirectory';
import { AddButton } from '../../../shared/records/RecordHeader';

/** Everybody in the company. */
export default function Employee({ navigation }: ScreenProps<'Employee'>) {
  useHeader({ right: <AddButton what="员工" onPress={() => navigation.navigate('PersonAdd')} /> });
  return <EmployeeDirectory />;
}

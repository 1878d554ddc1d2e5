import { useWhenCurrent } from '../../../components/list/OpensForms';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { EmployeeDirectory } from '../../../shared/employees/EmployeeDirectory';
import { AddButton } from '../../../shared/records/RecordHeader';

/** Everybody in the company. */
export default function Employee({ navigation }: ScreenProps<'Employee'>) {
  const add = () => navigation.navigate('PersonAdd');
  useHeader({ right: useWhenCurrent(<AddButton what="员工" onPress={add} />) });
  return <EmployeeDirectory />;
}

import { useNavigation } from '@react-navigation/native';
import { listOf } from '../../helpers/records';
import { useStore } from '../../helpers/store';
import { counted } from '../menu/counted';
import type { HomeTab } from '../menu/ManagementHome';
import { EmployeeDirectory } from './EmployeeDirectory';

/** The tab of a management home that has everybody in the company. */
export function useEmployeeTab(): HomeTab {
  const navigation = useNavigation();
  const count = useStore(({ employee }) => listOf(employee.employeeList).length);
  return {
    key: 'employee',
    title: '员工',
    heading: counted('员工', count),
    onAdd: () => navigation.navigate('PersonAdd'),
    page: <EmployeeDirectory />,
  };
}

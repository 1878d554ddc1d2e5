import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { PeopleRow } from '../../../components/form/PeopleRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { pick } from '../../../navigation/pick';

const PEOPLE = [1, 2, 3, 4, 5, 6].map((number) => ({ name: `人员${number}` }));

export default function EmployeeGridExample() {
  const [employees, setEmployees] = useState<Employee[]>([]);

  const choose = async () =>
    setEmployees(await pick('EmployeeSelectModal', { multiple: true, value: employees }));

  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <Divider />
      <HeadingRow title="basic" />
      <PeopleRow idKey="name" dataSource={PEOPLE} />
      <Divider />
      <HeadingRow title="readonly" />
      <PeopleRow idKey="name" dataSource={PEOPLE} readonly />
      <Divider />
      <PeopleRow
        title="员工"
        idKey="pid"
        nameKey="fullname"
        dataSource={employees}
        onAdd={choose}
        onDeleteItem={(pid) => setEmployees((now) => now.filter((employee) => employee.pid !== pid))}
      />
      <ListFooter />
    </ScrollView>
  );
}

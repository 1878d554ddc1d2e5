import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { basicApi, hrApi, payrollApi } from '@vorund/korvo-ws-api';
import { type ReactElement, useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { WorkCard } from '../../../src/components/list/WorkCard';
import { PortraitRow } from '../../../src/containers/Common/pickers/EmployeeRow';
import { PayRowLine } from '../../../src/containers/PayrollMgt/PaySheet/PayRowLine';
import { shownRows } from '../../../src/containers/PayrollMgt/PaySheet/payRows';
import { EmployeeRow } from '../../../src/shared/employees/EmployeeRow';

interface Props<T> {
  read(): Promise<{ data: T[] }>;
  draw(row: T): ReactElement;
}

/** The floor of a list: the same answer in the same rows, and nothing else. */
function BareList<T>({ read, draw }: Props<T>) {
  const [rows, setRows] = useState<T[]>();
  useEffect(() => void read().then(({ data }) => setRows(data)), []);
  return <FlatList data={rows} windowSize={7} renderItem={({ item }) => draw(item)} />;
}

const nothing = () => {};

export const BareEmployees = () => (
  <BareList<Employee>
    read={() => hrApi.employeeListGetWithUserId({})}
    draw={(employee) => (
      <PortraitRow
        employee={employee}
        name={employee.fullname ?? ''}
        isChosen={false}
        multiple
        onPress={nothing}
      />
    )}
  />
);

export const BareDirectory = () => (
  <BareList<Employee>
    read={() => hrApi.employeeListGet({})}
    draw={(employee) => <EmployeeRow employee={employee} />}
  />
);

export const BareApprovals = () => (
  <BareList<AfRequest>
    read={() => basicApi.afRequestMySuspendedList({})}
    draw={({ subject, timeInsert = '', abstractDatabase }) => (
      <WorkCard title={subject} time={timeInsert} summary={abstractDatabase} onPress={nothing} />
    )}
  />
);

export const BarePaySheet = () => (
  <BareList<PayRow>
    read={async () => ({ data: (await payrollApi.paySheetCacheOpen({})).data.payRows })}
    draw={(row) => <PayRowLine row={shownRows([row])[0]} onPress={nothing} />}
  />
);

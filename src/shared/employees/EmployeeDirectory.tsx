import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useDeferredValue, useMemo, useState } from 'react';
import { EmptyList } from '../../components/list/EmptyList';
import { Loaded } from '../../components/list/Loaded';
import { LongList } from '../../components/list/LongList';
import { SearchField } from '../../components/list/SearchField';
import { SortControl } from '../../components/list/SortControl';
import { ListFooter } from '../../components/Spacers';
import { byDictionaryOrder } from '../../helpers/dictionaryOrder';
import { readList } from '../../helpers/read';
import { orderBy } from '../../helpers/records';
import { useReadings } from '../../helpers/useReadings';
import { byNameOrNumber } from './byNameOrNumber';
import { EMPLOYEE_ROW_HEIGHT, EmployeeRow } from './EmployeeRow';

const ORDERS = [
  { key: 'pno', title: '工号' },
  { key: 'fullname', title: '姓名' },
];

const nameOf = ({ fullname }: Employee) => fullname;

/** Who has no job number comes last, be it missing or emptied. */
const byNumber = (employees: Employee[]) =>
  orderBy(employees, 'pno').sort((a, b) => Number(!a.pno) - Number(!b.pno));

/** Everybody in the company, for who keeps their records. */
export const EmployeeDirectory = () => (
  <Loaded load={() => readList(hr.employeeList())}>
    {(employees, again) => <Employees employees={employees} again={again} />}
  </Loaded>
);

interface Props {
  employees: Employee[];
  again(): Promise<void>;
}

function Employees({ employees, again }: Props) {
  const [order, setOrder] = useState('pno');
  const [typed, setTyped] = useState('');
  // On a slow phone the rows take longer than the next letter.
  const text = useDeferredValue(typed);
  const [match, loadReadings] = useReadings();

  const sorted = useMemo(
    () => (order === 'pno' ? byNumber(employees) : byDictionaryOrder(employees, nameOf)),
    [employees, order],
  );
  // What prepares the search of thousands need not run again for another order.
  const find = useMemo(() => byNameOrNumber(employees, match(employees, nameOf)), [match, employees]);
  const shown = useMemo(() => {
    if (!text) return sorted;
    const found = new Set(find(text));
    return sorted.filter((employee) => found.has(employee));
  }, [text, sorted, find]);

  return (
    <>
      <SearchField value={typed} onChange={setTyped} onFocus={loadReadings} />
      <SortControl items={ORDERS} value={order} onChange={setOrder} />
      <LongList
        key={`${order} ${text}`}
        data={shown}
        again={again}
        keyExtractor={({ pid }) => String(pid)}
        getItemLayout={(_, index) => ({
          index,
          length: EMPLOYEE_ROW_HEIGHT,
          offset: index * EMPLOYEE_ROW_HEIGHT,
        })}
        renderItem={drawRow}
        ListFooterComponent={ListFooter}
        ListEmptyComponent={EmptyList}
      />
    </>
  );
}

const drawRow = ({ item }: { item: Employee }) => <EmployeeRow employee={item} />;

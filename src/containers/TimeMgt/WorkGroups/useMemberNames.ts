import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useEffect, useMemo, useState } from 'react';
import { tellPeopleApart } from '../../../components/tellApart';
import { idString } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';

const enoIdOf = ({ primaryEnoId }: Employee) => idString(primaryEnoId);

/** Names the members of a group, which knows no more than their names: of two 王敏 the wrong one could be taken out. */
export function useMemberNames(members: Employee[]) {
  const [employees, setEmployees] = useState<Employee[]>();
  const hasNamesakes = new Set(members.map(({ fullname }) => fullname)).size < members.length;
  useEffect(() => {
    if (hasNamesakes) void readList(hr.employeeList(), { isQuiet: true }).then(setEmployees);
  }, [hasNamesakes]);
  return useMemo(() => {
    const known = new Map(employees?.map((employee) => [enoIdOf(employee), employee]));
    const whole = (member: Employee) => ({ ...member, ...known.get(enoIdOf(member)) });
    const nameOf = tellPeopleApart(members.map(whole));
    return (member: Employee) => nameOf(whole(member));
  }, [employees, members]);
}

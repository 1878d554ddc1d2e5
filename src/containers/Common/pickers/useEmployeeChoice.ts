import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { EmployeeTree } from '@vorund/korvo-hr-model/lib/records/tree';
import { useCallback, useMemo, useRef, useState } from 'react';
import { tellPeopleApart } from '../../../components/tellApart';
import { readRecord } from '../../../helpers/read';
import { getState } from '../../../helpers/store';
import type { PickerParams } from '../../../navigation/params/pickers';
import { employeesOf } from './employeeRows';

type Nodes = EmployeeTree['nodes'];

const KEYS = ['pid', 'userId', 'primaryEnoId'] as const;

/**
 * Reads the company's people, and keeps who of them is chosen. Who is added follows those chosen before. After a failure
 * these stay so, as the caller knows them.
 */
export function useEmployeeChoice(params: PickerParams['EmployeeSelectModal']) {
  const { multiple, value, keepsOrder, allowNull, excludedIdList, excludeNonUser: wanted } = params;
  const indexKey = KEYS.find((key) => key === params.indexKey) ?? 'pid';
  const excludeNonUser = wanted !== false;
  const excludedEmpIdList = (excludedIdList ?? []).map(String);
  const idOf = useCallback((one: Employee) => String(one[indexKey]), [indexKey]);
  const [chosen, setChosen] = useState(() =>
    ([value ?? []].flat() as Employee[]).filter(
      (one) => one?.[indexKey] != null && !excludedEmpIdList.includes(idOf(one)),
    ),
  );
  const [isTouched, setTouched] = useState(false);
  const chosenIds = useMemo(() => new Set(chosen.map(idOf)), [chosen, idOf]);
  const hasBegun = useRef(false);

  async function load() {
    const nodes = await loadNodes();
    return nodes && { nodes, nameOf: tellPeopleApart(employeesOf(nodes).map(({ data }) => data)) };
  }

  async function loadNodes(): Promise<Nodes | undefined> {
    const tree: EmployeeTree | undefined = await readRecord(
      hr.employeeTree({ excludeNonUser, indexKey, excludedEmpIdList }),
    );
    if (!tree) return formerNodes();
    // Read again, it takes back nothing that has been chosen since.
    if (!hasBegun.current)
      setChosen((now) => {
        const people = new Map(employeesOf(tree.nodes).map(({ data }) => [idOf(data), data]));
        const ids = new Set(now.map(idOf));
        const inOrder = keepsOrder ? [...ids] : [...people.keys()].filter((id) => ids.has(id));
        return inOrder.flatMap((id) => people.get(id) ?? []);
      });
    hasBegun.current = true;
    return tree.nodes;
  }

  /** After a failure an earlier opening's people will do, unless some of them must not be offered here. */
  function formerNodes(): Nodes | undefined {
    const nodes: Nodes | undefined = getState().employee.employeeTree?.nodes;
    const isOffered = (one: Employee) =>
      !excludedEmpIdList.includes(idOf(one)) && !(excludeNonUser && !one.userId);
    return nodes?.every(({ type, data }) => type === 'org' || isOffered(data)) ? nodes : undefined;
  }

  const toggle = useCallback(
    (employee: Employee) => {
      setTouched(true);
      setChosen((before) => {
        const others = before.filter((one) => idOf(one) !== idOf(employee));
        const isTakenBack = others.length < before.length && (multiple || allowNull);
        return isTakenBack ? others : [...(multiple ? others : []), employee];
      });
    },
    [multiple, allowNull, idOf],
  );

  return {
    load,
    chosen,
    /** Nobody too, where the person has taken back who was chosen. */
    canConfirm: chosen.length > 0 || isTouched,
    isChosen: (employee: Employee) => chosenIds.has(idOf(employee)),
    toggle,
    clear() {
      setTouched(true);
      setChosen([]);
    },
  };
}

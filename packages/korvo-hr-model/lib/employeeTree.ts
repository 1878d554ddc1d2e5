import { own } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { Employee } from './records/employee';
import type { EmployeeNode, EmployeeTree, OrgTreeUnit, UnitNode } from './records/tree';
import { loadUnitTree, unitNode, unitNodeId } from './unitTree';

const FIELDS = 'sessionId effectDate excludeNonUser indexKey excludedEmpIdList';

interface Selection {
  /** The field that tells employees apart. */
  indexKey?: keyof Employee;
  excludedEmpIdList?: unknown;
}

export const tree = own(
  FIELDS,
  (tools) => {
    const { sessionId, excludeNonUser } = tools.payload;
    const read = excludeNonUser === true ? hrApi.employeeListGetWithUserId : hrApi.employeeListGet;
    return loadUnitTree(tools, {
      key: 'employeeTree',
      flag: 'loadingEmployeeTree',
      readMembers: () => tools.call(read, { sessionId }),
      join: (units, employees) => join(units, employees.sort(byJobNumber), tools.payload),
    });
  },
  { flag: 'loadingEmployeeTree' },
);

export const nonSignedTree = own(
  FIELDS,
  (tools) =>
    loadUnitTree(tools, {
      key: 'nonSignedEmployeeTree',
      flag: 'loadingNonSignedEmployeeTree',
      readMembers: () => tools.call(hrApi.laborContractNonSignedListGet),
      join: (units, employees) => join(units, employees, tools.payload),
    }),
  { flag: 'loadingNonSignedEmployeeTree' },
);

function join(
  units: OrgTreeUnit[],
  employees: Employee[],
  { indexKey = 'pid', excludedEmpIdList }: Selection,
): EmployeeTree['nodes'] {
  const excluded = new Set(Array.isArray(excludedEmpIdList) ? excludedEmpIdList.map(String) : []);
  const employeeNodes = employees
    .filter((employee) => !excluded.has(String(employee[indexKey])))
    .map(
      (employee): EmployeeNode => ({
        id: `emp-${employee[indexKey]}`,
        name: employee.fullname,
        fullname: employee.fullname,
        parentId: unitNodeId(employee.orgId, 'org-'),
        type: 'emp',
        data: employee,
      }),
    );
  const unitNodes = units.map((unit) => unitNode(unit, 'org-'));
  const count = counter([...unitNodes, ...employeeNodes]);
  return [...unitNodes.map((node) => ({ ...node, count: count(node.id) })), ...employeeNodes];
}

/** Tells how many employees a unit and all units below it have. Each unit is counted once, however large the tree. */
function counter(nodes: (UnitNode | EmployeeNode)[]) {
  const children = new Map<string | null, (UnitNode | EmployeeNode)[]>();
  for (const node of nodes) {
    const siblings = children.get(node.parentId);
    if (siblings) siblings.push(node);
    else children.set(node.parentId, [node]);
  }

  const counts = new Map<string, number>();
  return function count(id: string): number {
    const known = counts.get(id);
    if (known !== undefined) return known;
    counts.set(id, 0); // a unit below itself ends here
    let sum = 0;
    for (const child of children.get(id) ?? []) sum += child.type === 'org' ? count(child.id) : 1;
    counts.set(id, sum);
    return sum;
  };
}

/** Employees without a job number come last, those without even the field after them. */
function byJobNumber({ pno: a }: Employee, { pno: b }: Employee) {
  const missing = (pno: unknown) => (pno === undefined ? 2 : Number(pno === null));
  if (a == null || b == null) return missing(a) - missing(b);
  return Number(a > b) - Number(a < b);
}

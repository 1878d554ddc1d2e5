import { mergeFormula, parseFormula } from '@vorund/korvo-payroll-model/lib/formula';
import type { Column, ElementVariable, PayElement } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { basicApi, payrollApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { payrollOf } from '../world/payroll';
import type { Session } from '../world/sessions';

const DATA_TYPES = [
  { name: 'currency', nameConcept: '金额' },
  { name: 'numeric', nameConcept: '数字' },
  { name: 'int', nameConcept: '整数' },
  { name: 'dateTime', nameConcept: '日期' },
];

const elementsOf = ({ company }: Session) => payrollOf(company).elements;

function findElement(session: Session, suits: (element: PayElement) => boolean | undefined) {
  const element = elementsOf(session).find(suits);
  if (!element) throw new Refusal('核算单元不存在或已被删除');
  return element;
}

function findColumn(session: Session, id: unknown) {
  const isMeant = (column: ElementVariable) => column.id === Number(id);
  const element = findElement(session, ({ columns }) => columns?.some(isMeant));
  return { element, column: element.columns?.find(isMeant) as ElementVariable };
}

function checkName({ columns }: PayElement, name: string, id?: unknown) {
  if (columns?.some((column) => column.nameConcept === name && column.id !== id)) {
    throw new Refusal(`已有项目：${name}`);
  }
}

const fixed = (title: string, dataIndex: string): Column => ({
  isElement: 0,
  title,
  dataIndex,
  key: dataIndex,
});

const layoutOf = (elements: PayElement[]): Column[] => [
  fixed('工号', 'pno'),
  fixed('姓名', 'name'),
  fixed('部门', 'org_id'),
  ...elements.map(({ id, name, tableName, columns }) => ({
    isElement: 1,
    elementId: id,
    title: name,
    dataIndex: tableName,
    key: tableName,
    status: 0,
    children: columns?.map((column) => ({ name: column.name, title: column.nameConcept })),
  })),
  {
    isElement: 1,
    elementId: 9,
    title: '应付实发',
    dataIndex: 'pay',
    key: 'pay',
    children: ['应付', '应扣', '实发'].map((title) => ({ title, key: title, tableName: 'pay' })),
  },
];

/** What the pay sheets consist of: elements with their columns and formulas. */
export const payColumns = play<typeof payrollApi>({
  payOrgStylePcDisplayGet: (_, session) => JSON.stringify(layoutOf(elementsOf(session))),
  elementListGetByProc: (_, session) => elementsOf(session),
  elementDelete({ id }, session) {
    const elements = elementsOf(session);
    elements.splice(elements.indexOf(findElement(session, (element) => element.id === Number(id))), 1);
  },
  elementVarsGet: ({ elementId }, session) =>
    findElement(session, ({ id }) => id === Number(elementId)).columns,
  elementPipesGet: ({ elementId }, session) =>
    findElement(session, ({ id }) => id === Number(elementId)).pipes,

  elementVarAdd({ elementVar }, session) {
    const element = findElement(session, ({ tableId }) => tableId === Number(elementVar.tableId));
    checkName(element, elementVar.nameConcept);
    const type = DATA_TYPES.find(({ name }) => name === elementVar.datatypeName);
    const columns = elementsOf(session).flatMap((one) => one.columns ?? []);
    const id = 1 + Math.max(...columns.map((column) => column.id ?? 0));
    const added = { ...elementVar, id, name: `col_${id}`, datatypeNameConcept: type?.nameConcept };
    element.columns = [...(element.columns ?? []), { ...added, operation: 2, editType: 2 }];
  },
  elementVarUpdate({ elementVar: { id, recurring, entryDisabled } }, session) {
    Object.assign(findColumn(session, id).column, { recurring, entryDisabled });
  },
  /** Formulas that name the column get the new name too. */
  elementVarRename({ colId, newName }, session) {
    const { element, column } = findColumn(session, colId);
    checkName(element, newName, column.id);
    for (const pipe of element.pipes ?? []) {
      pipe.formulaText = pipe.formulaText?.replaceAll(`[${column.nameConcept}]`, `[${newName}]`);
    }
    column.nameConcept = newName;
  },
  elementVarDelete({ colId }, session) {
    const { element, column } = findColumn(session, colId);
    element.columns = element.columns?.filter((one) => one !== column);
    for (const pipe of element.pipes ?? []) {
      pipe.formulaText = String(mergeFormula(pipe.formulaText ?? '', `[${column.nameConcept}]`));
    }
  },
  elementPipeFormulaUpdate({ pipeId, formulaText }, session) {
    const isMeant = ({ id }: { id?: number }) => id === Number(pipeId);
    const element = findElement(session, ({ pipes }) => pipes?.some(isMeant));
    const named = parseFormula(formulaText).flatMap(({ right = '' }) => right.match(/(?<=\[)[^\]]+/g) ?? []);
    const unknown = named.find((name) => !element.columns?.some(({ nameConcept }) => nameConcept === name));
    if (unknown) throw new Refusal(`公式有误，没有项目：${unknown}`);
    Object.assign(element.pipes?.find(isMeant) ?? {}, { formulaText });
  },
});

/** The types of values that a column can have. */
export const dataTypes = play<typeof basicApi>({ sysDataTypeListGet: () => DATA_TYPES });

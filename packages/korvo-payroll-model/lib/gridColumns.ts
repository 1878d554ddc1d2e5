import { clauseOf } from './formula';
import { formulaTextOf, getWidthWithTitle } from './layout';
import { matchChildren } from './matching';
import type { Column, PayElement } from './records/paySheet';

/** A group with its element's own fields, and a column for each visible variable. */
export function mergeElement(group: Column, element: PayElement): Column {
  const formulaText = formulaTextOf(element);
  const matches = matchChildren(
    group,
    element,
    ({ dataIndex }, { name }) => dataIndex === name || dataIndex === `${group.dataIndex}_${name}`,
  );
  const children = matches.map(({ child, variable }): Column => {
    const { name, nameConcept } = variable;
    const clause = clauseOf(formulaText, nameConcept);
    return {
      ...(child ?? { dataIndex: name, key: name, align: 'center' }),
      ...variable,
      title: nameConcept,
      width: getWidthWithTitle(nameConcept),
      formulaText: clause,
      editable: !clause,
    };
  });
  return { ...group, ...element, title: element.name, formulaText, children, status: 0 };
}

/** A column of a variable that has just been added. */
export const newColumn = (title?: string, name?: string): Column => ({
  title,
  valCol: name,
  dataIndex: name,
  key: name,
  width: 86,
  editable: true,
  level: 2,
  align: 'center',
});

export const newGroup = ({ id, name, tableName, columns }: PayElement): Column => ({
  title: name,
  isElement: 1,
  elementId: id,
  dataTable: tableName,
  dataCol: tableName,
  dataIndex: tableName,
  key: tableName,
  editable: true,
  level: 1,
  align: 'center',
  status: 0,
  children: [...(columns ?? [])]
    .reverse()
    .map((variable, i) => ({ subIndex: i + 1, ...newColumn(variable.nameConcept, variable.name) })),
});

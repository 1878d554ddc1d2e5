import { parseFormula } from './formula';
import { PAY_ELEMENT } from './layout';
import type { Column, ElementVariable, PayElement } from './records/paySheet';

/** How far a company may change an element. */
export const ELEMENT_EDIT_TYPE_PLAT_MAINTAIN = 0;
export const ELEMENT_EDIT_TYPE_USER_PIPE_ONLY = 10;
export const ELEMENT_EDIT_TYPE_USER_PIPE_AND_COL = 11;
export const ELEMENT_EDIT_TYPE_USER_ELEMENT = 12;
export const ELEMENT_EDIT_TYPE_USER_MAINTAIN = 20;

/** A variable that the company may change. */
const USER_VARIABLE = 2;

type Element = Partial<Omit<PayElement, 'id'>> & { id?: number | string };
type Rule = (element?: Element | null) => boolean;

const allowedFrom =
  (least: number): Rule =>
  (element) =>
    EDIT_TYPES.slice(EDIT_TYPES.indexOf(least)).includes(element?.editType as number);

/** Each allows what those before it allow, and more. */
const EDIT_TYPES = [
  ELEMENT_EDIT_TYPE_PLAT_MAINTAIN,
  ELEMENT_EDIT_TYPE_USER_PIPE_ONLY,
  ELEMENT_EDIT_TYPE_USER_PIPE_AND_COL,
  ELEMENT_EDIT_TYPE_USER_ELEMENT,
  ELEMENT_EDIT_TYPE_USER_MAINTAIN,
];

/** Its formulas. */
export const elementCanEditPipe = allowedFrom(ELEMENT_EDIT_TYPE_USER_PIPE_ONLY);
export const elementCanEditVar = allowedFrom(ELEMENT_EDIT_TYPE_USER_PIPE_AND_COL);
export const elementCanEdit = allowedFrom(ELEMENT_EDIT_TYPE_USER_ELEMENT);
export const elementCanDelete = allowedFrom(ELEMENT_EDIT_TYPE_USER_MAINTAIN);

export const isPayElement: Rule = (element) => String(element?.id) === String(PAY_ELEMENT);

export const isPayValueVar = (variable?: ElementVariable | null) => variable?.name === 'pay_value';

export const elementVarCanEdit = (element?: Element | null, variable?: ElementVariable | null) =>
  variable?.editType === USER_VARIABLE && elementCanEditVar(element);

export const elementVarCanMove = (element?: Element | null, variable?: ElementVariable | null) =>
  !isPayElement(element) && !isPayValueVar(variable) && elementCanEditVar(element);

/** The formula entry of a variable, under its own name or with the element's in front. */
export const entryOf = (
  formulaText: unknown,
  element?: Element | null,
  variable?: ElementVariable | null,
) => {
  const names = [`[${variable?.nameConcept}]`, `[${element?.name}.${variable?.nameConcept}]`];
  return parseFormula(formulaText).find(({ left }) => names.includes(left));
};

export const isCalculatedVar = (element?: Element | null, variable?: ElementVariable | null) =>
  (element?.pipes ?? []).some(({ formulaText }) => entryOf(formulaText, element, variable));

/** What a layout keeps of a group, in short. */
export const elementWithStyleItem = ({ elementId, children }: Column) => ({
  id: elementId,
  columns: (children ?? []).map(({ name }) => ({ name })),
});

export const styleItemWithElement = ({ id, columns }: ReturnType<typeof elementWithStyleItem>) => ({
  elementId: id,
  children: columns.map(({ name }) => ({ name, valCol: name })),
});

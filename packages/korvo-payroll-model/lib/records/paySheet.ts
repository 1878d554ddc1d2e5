import type { Id } from '@vorund/korvo-util';

/** A pay element: a named group of pay items, kept as one table whose columns are its variables. */
export interface PayElement {
  id: number;
  name?: string;
  /** Equal to `tableName`; pay rows name their element values by it. */
  code?: string;
  tableId?: number;
  tableName?: string;
  editType?: number;
  columns?: ElementVariable[] | null;
  /** The first one's formula computes variables. */
  pipes?: Pipe[] | null;
}

export interface ElementVariable {
  id?: number;
  /** The column of the element's table; "pay_value" is the element's amount. */
  name?: string;
  /** What people read. */
  nameConcept?: string;
  /** "dateTime", "numeric", "currency", "int" or "bool". */
  datatypeName?: string;
  datatypeNameConcept?: string;
  operation?: number;
  tableName?: string;
  editType?: number;
  /** 1 when no value may be entered by hand. */
  entryDisabled?: number;
  /** 1 when copied from the previous period. */
  recurring?: number;
  isCandidate?: number;
}

/** The formulas of an element on one pay sheet. */
export interface Pipe {
  id?: number;
  paySheetId?: number;
  formulaText?: string | null;
}

/**
 * A column of a pay sheet's layout: a fixed one, an element group with its variables' columns as `children`, or one of
 * these. Matching merges the element's or the variable's own fields in.
 */
export interface Column extends Omit<ElementVariable, 'id'>, Partial<PayElement> {
  title?: string;
  /** 1 for an element group. */
  isElement?: number;
  elementId?: number;
  /** A row's cell key; the empty text marks a child that only the grid shows. */
  dataIndex?: string;
  key?: string;
  dataTable?: string;
  dataCol?: string;
  valCol?: string;
  width?: number;
  align?: 'center';
  fixed?: 'left';
  level?: number;
  editable?: boolean;
  sortable?: boolean;
  status?: number;
  /** The formula of a computed column, or all formulas of a group. */
  formulaText?: string;
  subIndex?: number;
  children?: Column[] | null;
  adviceIndex?: number;
  adviceHide?: number;
  /** 1 on what a pay advance has paid, and on the two amounts about advances. */
  isPayAdvanceElement?: number;
  isPayAdvanceElementVar?: number;
  isPayAdvanceColumn?: number;
}

/** One value of a pay row: the first of `values`. */
export interface PayValue {
  name: string;
  nameConcept?: string;
  values?: (string | number)[] | null;
  datatypeName?: string;
  /** "1" when the formula failed for this row, for the reason in `errMsg`. */
  formulaErr?: string;
  errMsg?: string;
}

export interface PayValues {
  name: string;
  nameConcept?: string;
  dataColumns?: PayValue[] | null;
}

/** The pay of one employment record in a pay sheet period. */
export interface PayRow {
  enoId?: Id;
  pno?: string;
  name?: string;
  orgName?: string;
  /** The totals "gross_earn", "deduction" and "net_pay". */
  pay?: PayValues | null;
  elementDatas?: PayValues[] | null;
  /** Already paid out. */
  payAmountDone?: number;
  /** Still to pay. */
  payAmount?: number;
}

export interface Cell {
  value: string | number;
  datatypeName?: string;
  editing: boolean;
}

/** A pay row with one cell for each value, as `<element>_<variable>`; or only a key, to fill the grid. */
export type GridRow = PayRow & { key: string; org_id?: string } & { [cellKey: string]: unknown };

/** A pay advance that has been paid: of a whole element, or of one variable. */
export interface PaidAdvance {
  earnEid?: number;
  varColId?: number | null;
}

/** What opening a period's editing cache answers. */
export interface CacheSnapshot {
  paySheetPeriod?: PaySheetPeriod;
  payRows?: PayRow[] | null;
  showElements?: PayElement[] | null;
  paidPayAdvances?: PaidAdvance[] | null;
}

/** One pay sheet in one pay month. */
export interface PaySheetPeriod {
  id?: Id;
  paySheetId?: Id;
  paySheetName?: string;
  grossEarn?: number;
  netPay?: number;
  /** Open up to 10, locked from 20 on, paid from 50 on. */
  statusId?: number;
  payPeriod?: { id?: Id };
  payRows?: PayRow[] | null;
}

/** `seqInYear` is its number within the year, shown as the month. */
export interface PayMonth {
  id?: Id;
  year: number;
  seqInYear: number;
}

/** What an employee brings along from before the first pay month. */
export interface PeriodBeginTax {
  employee?: { pid?: Id };
  taxAmount?: Record<string, unknown> | null;
}

import type { Id } from '@vorund/korvo-util';

/** One way to attribute an expense: a department, a project, a column of the company's own. */
export interface PropertyColumn {
  colId: string;
  /** 1 when the column is in use. */
  enable?: number;
  nameConcept?: string;
  /** "org" when the values are organisation units; else they are codes of `tableName`. */
  datatypeName?: string;
  tableName?: string;
  reporterOptionId?: PropertyOption;
  approverOptionId?: PropertyOption;
  auditorOptionId?: PropertyOption;
}

/** What a role may do with a column: "0" not see it, "1" read it, "2" fill it, "3" must fill it. */
type PropertyOption = '0' | '1' | '2' | '3';

export interface PropertyCell {
  colId: string;
  value?: Id | null;
  valueName?: string | null;
}

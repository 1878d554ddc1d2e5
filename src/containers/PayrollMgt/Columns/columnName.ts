const NAME = /^[\u4E00-\u9FA5A-Za-z]+$/;

/** The rules of a column's name. Formulas name columns, so it has neither digits nor signs. */
export const columnName = (fault: string) => ({
  required: fault,
  check: (name?: string | null) => (name && !NAME.test(name) ? fault : undefined),
});

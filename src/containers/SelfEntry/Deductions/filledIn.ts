import type { Deductions } from '@vorund/korvo-payroll-model/lib/records/deduction';

export const isEmpty = (value: unknown) => Object.keys(Object(value ?? {})).length === 0;

/** What there is of a year. Services also send what is missing, as null. */
export const filledIn = (declared: Deductions | null): Deductions =>
  Object.fromEntries(Object.entries(declared ?? {}).filter(([, value]) => !isEmpty(value)));

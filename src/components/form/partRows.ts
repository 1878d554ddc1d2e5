import type { Id } from '@vorund/korvo-util';
import { cloneElement, isValidElement } from 'react';
import type { FormTable } from './formTable';
import { placedIn } from './placedRows';

interface Part<F, W, P> {
  /** Has the part. */
  field: F;
  /** Tells it from others in the same field. */
  part?: Id;
  values: NoInfer<P>;
  rows: FormTable<P>;
  /** Gives the field with what changes in the part. */
  put(patch: Partial<P>): W;
}

/** The rows of a record within a record, such as one of a list, as rows of the whole. */
export function partRows<F extends string, W, P extends object>(asked: Part<F, W, P>) {
  const { field, part = '', values, rows, put } = asked;
  return placedIn(values, rows).map((entry) => {
    if (!entry) return entry;
    if (isValidElement(entry)) return cloneElement(entry, { key: `${field} ${part} ${entry.key}` });
    return {
      ...entry,
      field,
      part,
      name: `${field} ${part} ${entry.name}`,
      changes(value: unknown) {
        const patch = entry.changes(value);
        return patch && { [field]: put(patch as Partial<P>) };
      },
    };
  }) as FormTable<{ [K in F]: W }>;
}

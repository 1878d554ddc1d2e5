import type { FormTable } from '../../components/form/formTable';

/**
 * How a record is filled in. The record that comes of it has the names of what was chosen; for a service that knows them
 * there is `idsAlone`.
 */
export interface RecordEditor<R extends object, V extends object = R, Sent extends object = R> {
  /** What the form starts with; an empty record is a new one. */
  valuesOf(record: R): V;
  /** `known` is the record that the form started with. */
  table(values: V, known: R): FormTable<V>;
  recordOf(values: V, known: R): Sent;
}

import Form from '@ant-design/react-native/es/form';
import { isValidElement, useReducer, useRef } from 'react';
import type { FieldRow, FormTable } from './formTable';
import { handleFormError } from './toast';

/**
 * The state of a form, from the values that it starts with and its table. Without values, because the record is still
 * on its way, the form waits and saves nothing.
 */
export function useRecordForm<V extends object>(initial: V | undefined, table: (values: V) => FormTable<V>) {
  const [binder] = Form.useForm();
  const [, redraw] = useReducer((times: number) => times + 1, 0);

  const values: Partial<V> = { ...initial, ...binder.getFieldsValue(true) };
  const entries = initial ? table(values as V) : [];
  const fields = entries.filter((entry): entry is FieldRow<V> => Boolean(entry) && !isValidElement(entry));

  // A picker answers, and a button in the header is pressed, long after the drawing that they belong to.
  const latest = useRef(fields);
  latest.current = fields;

  const errorsNow = () =>
    Object.fromEntries(latest.current.map(({ field }) => [field, binder.getFieldError(field)]));

  function set(patch: Partial<V>) {
    binder.setFields(
      Object.entries(patch).map(([name, value]) => ({ name, value, touched: true, errors: [] })),
    );
    redraw();
  }

  return {
    binder,
    initial,
    entries,
    values,
    errors: errorsNow(),
    set,
    /** Takes a new value for a field, with all that it changes elsewhere. */
    change(field: keyof V, value: unknown) {
      const changes = latest.current.find((row) => row.field === field)?.changes as
        | ((value: unknown) => Partial<V> | undefined)
        | undefined;
      const patch = changes ? changes(value) : ({ [field]: value } as Partial<V>);
      if (patch) set(patch);
    },
    /** Gives the values of the rows that are shown, or nothing after telling what is wrong. */
    async validate(): Promise<V | undefined> {
      if (latest.current.length === 0) return;
      try {
        return await binder.validateFields();
      } catch {
        handleFormError(errorsNow());
      } finally {
        redraw();
      }
    },
    /** Whether leaving would lose something. */
    isEdited: () => binder.isFieldsTouched(),
  };
}

export type RecordFormState<V extends object> = ReturnType<typeof useRecordForm<V>>;

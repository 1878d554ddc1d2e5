import type { ReactElement } from 'react';
import { isValidElement } from 'react';
import { FormFieldRow } from '../../components/form/FormFieldRow';
import { isOn } from '../../components/form/flags';
import { IconCheck } from '../../components/icons';
import { color } from '../../components/theme';
import { getDate } from '../../helpers/dates';
import { maskString } from '../../helpers/maskString';
import { useIsOwn } from './useIsOwn';

type Value = string | number | boolean | null | undefined;

/** One line of a record. */
export interface Field<R> {
  title: string;
  /** The field of the record, or what makes a value of it. */
  value: (keyof R & string) | ((record: R) => Value | ReactElement);
  as?: 'date' | 'flag';
  /** What people see of it in their own record: a kind of mask, or a rule of its own. */
  mask?: string | ((value: Value, record: R) => Value);
}

interface Props<R> {
  record: R;
  fields: Field<R>[];
  /** Of a version that is no longer in force. */
  isPast?: boolean;
  /** Stands before the first value. */
  mark?: ReactElement;
}

/** A record to read. */
export function FieldRows<R extends object>({ record, fields, isPast, mark }: Props<R>) {
  const isOwn = useIsOwn();
  return fields.map((field, place) => {
    const value = shownOf(record, field, isOwn);
    return (
      <FormFieldRow
        key={field.title}
        title={field.title}
        contentIcon={place === 0 ? mark : undefined}
        contentStyle={isPast && { color: color.label }}
        {...(typeof value === 'object' ? { renderValue: () => value } : { value })}
      />
    );
  });
}

export function shownOf<R extends object>(record: R, { value, as, mask }: Field<R>, isOwn: boolean) {
  const kept = typeof value === 'function' ? value(record) : (record[value] as Value);
  if (isValidElement(kept)) return kept;
  const found = as === 'date' ? getDate(kept as string) : (kept as Value);
  if (isOwn && mask)
    return textOf(typeof mask === 'function' ? mask(found, record) : maskString(found, mask));
  if (as === 'flag') return isOn(found) ? <IconCheck /> : '';
  return textOf(found);
}

const textOf = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? value : '');

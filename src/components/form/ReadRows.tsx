import { isValidElement, type ReactElement } from 'react';
import { FormFieldRow } from './FormFieldRow';
import { HeadingRow } from './HeadingRow';

type Value = string | number | ReactElement | null;

/** A title with its value, or a heading. */
export type ReadRow = [title: string, value?: Value] | string;

/** What a document says, for its applicant and its approvers. */
export function ReadRows({ rows }: { rows: ReadRow[] }) {
  return rows.map((row, place) => {
    if (typeof row === 'string') return <HeadingRow key={row} title={row} />;
    const [title, value] = row;
    const shown = isValidElement(value) ? { renderValue: () => value } : { value: value ?? '' };
    // biome-ignore lint/suspicious/noArrayIndexKey: titles may come twice, and rows never move
    return <FormFieldRow key={place} title={title} {...shown} />;
  });
}

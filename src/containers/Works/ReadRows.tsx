import { isValidElement, type ReactElement } from 'react';
import { FormFieldRow } from '../../components/FormFieldRow';
import { space, type } from '../../components/theme';
import { HeadingRow } from './HeadingRow';

/** One that has nothing but its title is a heading. */
export type ReadRow = [title: string, value?: string | number | ReactElement | null];

const NARROWEST = 120;

/** What a document says, for its applicant and its approvers. The values stand in one column, clear of the titles. */
export function ReadRows({ rows }: { rows: ReadRow[] }) {
  const longest = Math.max(...rows.map(([title, ...value]) => (value.length ? title.length : 0)));
  const titleWidth = Math.max(NARROWEST, longest * type.body + space(4));
  return rows.map(([title, ...values], place) => {
    const [value] = values;
    const key = `${title}${place}`;
    if (!values.length) return <HeadingRow key={key} title={title} />;
    const shown = isValidElement(value) ? { renderValue: () => value } : { value: value ?? '' };
    return <FormFieldRow key={key} title={title} titleWidth={titleWidth} {...shown} />;
  });
}

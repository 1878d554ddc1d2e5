import { isValidElement, type ReactElement } from 'react';
import { FormFieldRow } from '../../components/FormFieldRow';
import { space, type } from '../../components/theme';
import { HeadingRow } from './HeadingRow';

type Value = string | number | ReactElement | null;

/** A title with its value, or a heading. */
export type ReadRow = [title: string, value?: Value] | string;

/** No title of most documents is longer, so the values of all their groups stand in one column. */
const USUAL_LENGTH = 9;

/** What a document says, for its applicant and its approvers. */
export function ReadRows({ rows }: { rows: ReadRow[] }) {
  const lengths = rows.map((row) => (typeof row === 'string' ? 0 : row[0].length));
  const titleWidth = Math.max(USUAL_LENGTH, ...lengths) * type.body + space(4);
  return rows.map((row, place) => {
    if (typeof row === 'string') return <HeadingRow key={row} title={row} />;
    const [title, value] = row;
    const shown = isValidElement(value) ? { renderValue: () => value } : { value: value ?? '' };
    // biome-ignore lint/suspicious/noArrayIndexKey: titles may come twice, and rows never move
    return <FormFieldRow key={place} title={title} titleWidth={titleWidth} {...shown} />;
  });
}

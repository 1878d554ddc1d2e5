import { Fragment } from 'react';
import { HeadingRow } from '../../components/form/HeadingRow';
import { Divider } from '../../components/Spacers';
import { type Field, FieldRows } from './FieldRows';

/** Fields that belong together, under a name where they need one. */
export interface FieldGroup<R> {
  heading?: string;
  fields: Field<R>[];
}

interface Props<R> {
  /** Without one the titles stand alone. */
  record: R | undefined;
  groups: FieldGroup<R>[];
}

/** One record, group by group. */
export const RecordView = <R extends object>({ record = {} as R, groups }: Props<R>) =>
  groups.map(({ heading, fields }) => (
    <Fragment key={fields[0].title + heading}>
      <Divider />
      {heading && <HeadingRow title={heading} />}
      <FieldRows record={record} fields={fields} />
    </Fragment>
  ));

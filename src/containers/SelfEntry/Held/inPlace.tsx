import { Fragment, type ReactElement } from 'react';

/** Rows of records that may be alike: their place tells them apart. */
export const inPlace = (rows: ReactElement[]) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: new ones have no id yet
  rows.map((row, place) => <Fragment key={place}>{row}</Fragment>);

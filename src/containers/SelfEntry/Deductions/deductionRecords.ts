import type { ReactElement } from 'react';
import type { HeldItem, HeldKind } from '../Held/heldKind';

/** One record as it is shown. Where it is only read, there is less to do with it. */
export interface Shown<R> extends Partial<HeldItem<R>> {
  record: R;
}

/** Records that are also read, as the company has them. */
export interface DeductionRecords<R extends object, V extends object = R> extends HeldKind<R, V> {
  draw(shown: Shown<R>): ReactElement;
}

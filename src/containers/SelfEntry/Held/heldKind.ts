import type { ReactElement } from 'react';
import { openRoute } from '../../../navigation/navigation';
import type { HeldRecord } from '../../../navigation/params/held';
import type { RouteName, Routes } from '../../../navigation/routes';
import type { FieldGroup } from '../../../shared/records/RecordView';
import type { RecordEditor } from '../../../shared/records/recordEditor';

/** The routes that are opened with one such record. */
type RouteOf<R> = { [N in RouteName]: HeldRecord<R> extends Routes[N] ? N : never }[RouteName];

/** How one record is read and filled in. */
export interface HeldForm<R extends object, V extends object = R> {
  editor: RecordEditor<R, V>;
  editRoute: RouteOf<R>;
  /** How it is read as a whole. */
  groupsOf?(record: R): FieldGroup<R>[];
  /** Above the editor, where adding has another title than editing. */
  titles?: { add: string; edit: string };
  /** One is saved and deleted with buttons below its form, in place of a word above it. */
  hasButtons?: boolean;
  /** What stands on a screen of its own when there is none; an invitation to add one when absent. */
  none?: R;
  /** Only what the form shows is handed back. Whoever receives it works out the rest. */
  isMadeAnew?: boolean;
}

/** Records that are all read and filled in alike. */
export interface HeldKind<R extends object, V extends object = R> extends HeldForm<R, V> {
  /** For a kind that is shown whole before it is edited. */
  detailRoute?: RouteOf<R>;
  /** What a list of its own adds, as in "添加联系人". */
  what?: string;
  /** Where a new one comes to stand. */
  newest: 'first' | 'last';
  /** What a change of one record changes in the others of its list. */
  settle?(before: R[], after: R[]): R[];
  /** Shows one in a list. */
  draw(item: HeldItem<R>): ReactElement;
}

/** One record of a list, with what can be done with it. */
export interface HeldItem<R> {
  record: R;
  /** Shows it whole, or edits it where its kind has no such screen. */
  open(): void;
  edit(): void;
  remove(): void;
}

export const showHeld = <R>(route: RouteOf<R>, params: HeldRecord<R>) => openRoute(route, params);

/** Records are found by their place, as two may be alike. `keep` receives the changed list. */
export function heldItems<R extends object, V extends object>(
  { editRoute, detailRoute = editRoute }: HeldKind<R, V>,
  list: R[],
  keep: (changed: R[]) => void,
): HeldItem<R>[] {
  return list.map((record, place) => {
    // Older engines lack toSpliced and with.
    const remove = () => keep(list.filter((_, other) => other !== place));
    const change = (changed: R) => keep(list.map((one, other) => (other === place ? changed : one)));
    const params = { record, onDone: change, onRemove: remove };
    return {
      record,
      open: () => showHeld<R>(detailRoute, params),
      edit: () => showHeld<R>(editRoute, params),
      remove,
    };
  });
}

export function addHeld<R extends object, V extends object>(
  { editRoute, newest }: HeldKind<R, V>,
  list: R[],
  keep: (changed: R[]) => void,
  beginning?: R,
) {
  const onDone = (added: R) => keep(newest === 'first' ? [added, ...list] : [...list, added]);
  showHeld<R>(editRoute, { beginning, onDone });
}

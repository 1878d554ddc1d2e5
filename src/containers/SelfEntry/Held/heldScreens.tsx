import type { HeldList, HeldRecord } from '../../../navigation/params/held';
import { HeldDetailPage } from './HeldDetailPage';
import { HeldEditPage } from './HeldEditPage';
import { HeldListPage } from './HeldListPage';
import type { HeldForm, HeldKind } from './heldKind';

interface Opened<P> {
  route: { params: P };
}

/** The screens of a list that another screen holds until it is saved. */
export const heldScreens = <R extends object, V extends object = R>(kind: HeldKind<R, V>) => ({
  list: ({ route }: Opened<HeldList<R>>) => <HeldListPage kind={kind} {...route.params} />,
  ...heldRecordScreens(kind, true),
});

/** The same for a single record. */
export const heldRecordScreens = <R extends object, V extends object = R>(
  kind: HeldForm<R, V>,
  isListed = false,
) => ({
  detail: ({ route }: Opened<HeldRecord<R>>) => (
    <HeldDetailPage kind={kind} isListed={isListed} {...route.params} />
  ),
  edit: ({ route }: Opened<HeldRecord<R>>) => <HeldEditPage kind={kind} {...route.params} />,
});

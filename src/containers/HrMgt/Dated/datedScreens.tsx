import type { Id } from '@vorund/korvo-util';
import type { DatedEditor } from '../../../navigation/params/organisation';
import type { Version } from '../../../shared/records/versions';
import { DatedEditPage } from './DatedEditPage';
import { DatedPage } from './DatedPage';
import type { DatedKind } from './datedKind';

interface Opened<P> {
  route: { params: P };
}

/** The screens of records that the company keeps by date. `key` names the record in the detail's parameters. */
export const datedScreens = <R extends Version>(kind: DatedKind<R>, key = '') => ({
  detail: ({ route }: Opened<Record<string, Id | undefined>>) => (
    <DatedPage kind={kind} id={route.params[key]} />
  ),
  edit: ({ route }: Opened<DatedEditor<R>>) => <DatedEditPage kind={kind} {...route.params} />,
});

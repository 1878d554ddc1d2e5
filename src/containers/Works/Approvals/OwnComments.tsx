import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { type ReadRow, ReadRows } from '../../../components/form/ReadRows';
import { Divider } from '../../../components/Spacers';
import { useUser } from '../../../helpers/session';
import { stepsOf } from '../../../shared/approval/stepsOf';

/** What the user has said to a request, at each step in which they took part. */
export function OwnComments({ request }: { request?: AfRequest | null }) {
  const { session } = useUser();
  const own = stepsOf(request, session?.userId);
  if (!own.length) return null;
  return (
    <>
      <Divider />
      <ReadRows rows={own.map(({ comment }): ReadRow => ['批注', comment])} />
    </>
  );
}

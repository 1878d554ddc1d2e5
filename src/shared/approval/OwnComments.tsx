import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { type ReadRow, ReadRows } from '../../components/form/ReadRows';
import { Divider } from '../../components/Spacers';
import { isSameId } from '../../helpers/idString';
import { listOf } from '../../helpers/records';
import { useUser } from '../../helpers/session';

/** What the user has said to a request, at each step in which they took part. */
export function OwnComments({ request }: { request?: AfRequest | null }) {
  const { session } = useUser();
  const own = listOf(request?.approverList).filter(({ approverUserId }) =>
    isSameId(approverUserId, session?.userId),
  );
  if (!own.length) return null;
  return (
    <>
      <Divider />
      <ReadRows rows={own.map(({ comment }): ReadRow => ['批注', comment])} />
    </>
  );
}

import type { GrantedUi, Session } from '@vorund/korvo-basic-model/lib/records/session';

const ALL_ALLOWED: GrantedUi = { canInsert: 1, canUpdate: 1, canChange: 1, canSeal: 1, canDelete: 1 };

/** What a role may do in one unit of the user interface; nothing when it holds no grant for it. */
export function checkPermissions(role: Session['role'], uiId?: string): GrantedUi | undefined {
  const grants = role?.grantUis ?? [];
  const [first] = grants;
  const holdsEveryRight = grants.length === 1 && first && !first.uiId;
  if (!uiId || role?.code === 'ADMIN' || holdsEveryRight) return ALL_ALLOWED;
  return grants.find((grant) => grant?.uiId === uiId);
}

/** The same for the session's role, with a reason when it may do nothing there. */
export function checkPermissionsV2(session?: Session | null, uiId?: string) {
  const granted = session ? checkPermissions(session.role, uiId) : ALL_ALLOWED;
  return granted
    ? { authorized: true, ...granted }
    : { authorized: false, reasonType: 'Role', reason: '当前角色无此权限' };
}

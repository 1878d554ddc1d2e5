import { CommonActions, StackActions } from '@react-navigation/native';
import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { type EffectAction, succeeded } from '@vorund/korvo-util';
import { showFailure } from '../components/toast';
import { listOf } from '../helpers/records';
import { dispatch, run } from '../helpers/store';
import { allPerformed } from '../helpers/underway';
import { navigation, noteScreen, startAt } from '../navigation/navigation';
import type { Routes } from '../navigation/routes';
import { leaveCompany, postLoginFlow } from './afterLogin';

interface Selection {
  /** The next screen takes the calling one's place. */
  replace?: boolean;
  /** Who has left the calling screen meanwhile is led nowhere. */
  isStillHere?(): boolean;
}

const called = (selection: Selection) => ({ isStillHere: noteScreen(), ...selection });

const stop = () => void dispatch(basic.userUpdateState({ logining: false }));

/** Gives nothing after a failure, which is told, nor to who has left the calling screen meanwhile. */
async function take<D>(selection: ReturnType<typeof called>, step: EffectAction<D>) {
  const answer = await run(step);
  if (succeeded(answer) && selection.isStillHere()) return answer;
  stop();
  if (!succeeded(answer)) showFailure(`${answer.code}，${answer.description ?? ''}`);
}

function open<Name extends keyof Routes>(
  selection: ReturnType<typeof called>,
  name: Name,
  params?: Routes[Name],
) {
  stop();
  if (!selection.isStillHere()) return;
  navigation.dispatch(
    selection.replace ? StackActions.replace(name, params) : CommonActions.navigate(name, params),
  );
}

/** Leads a new session to its company: an invitation first, else the only one, else the person's choice. */
export async function selectMyCompany({
  skipCheckInvite,
  ...given
}: Selection & { skipCheckInvite?: boolean } = {}) {
  const selection = called(given);
  // A company that they are just joining or registering is theirs by then.
  await allPerformed();
  if (!selection.isStillHere()) return stop();
  // Who comes back here may have had another company before.
  leaveCompany();
  if (!skipCheckInvite) {
    const answer = await take(selection, basic.userCompanyInviteListGet());
    if (!answer) return;
    const invites = listOf(answer.data);
    if (invites.length > 1) return open(selection, 'LoginInviteList');
    if (invites.length === 1) return open(selection, 'LoginInviteAccept', { invite: invites[0] });
  }
  const answer = await take(selection, basic.userMyCompanyListGet());
  if (!answer) return;
  const companies = listOf(answer.data);
  if (companies.length > 1) return open(selection, 'LoginSelectMyOneCompany');
  if (companies.length === 0) return open(selection, 'LoginRegisterCompany');
  const companyId = companies[0]?.id ?? null;
  if (await take(selection, basic.userSelectOneCompany({ companyId })))
    await selectMyRole({ ...selection, replace: false });
}

/** Leads a session with a company to its role, and then into the tabs. */
export async function selectMyRole(given: Selection = {}) {
  const selection = called(given);
  // The session may still name the role that it had before. Nothing waits for the end of that one.
  leaveCompany();
  const answer = await take(selection, basic.userMyRoleListGet());
  if (!answer) return;
  const roles = listOf(answer.data);
  if (roles.length > 1) return open(selection, 'LoginSelectMyOneRole');
  const roleId = roles[0]?.id ?? null;
  if (!(await take(selection, basic.userSelectOneRole({ roleId })))) return;
  if (await take(selection, basic.userGetSession())) openTabs(selection);
}

/** For a session that has been read with its company and role. */
export function openTabs(given: Selection = {}) {
  const selection = called(given);
  stop();
  if (!selection.isStillHere()) return;
  postLoginFlow();
  startAt('App');
}

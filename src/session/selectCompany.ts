import { CommonActions, StackActions } from '@react-navigation/native';
import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { type Envelope, succeeded } from '@vorund/korvo-util';
import { hideBusy, showFailure } from '../components/toast';
import { listOf } from '../helpers/read';
import { dispatch, run } from '../helpers/store';
import { navigation, startAt } from '../navigation/navigation';
import type { Routes } from '../navigation/routes';
import { postLoginFlow } from './afterLogin';

interface Selection {
  sessionId?: string | null;
  /** The next screen takes the calling one's place. */
  replace?: boolean;
  /** The waiting toast of the calling screen. */
  waiting?: number;
}

function stop({ waiting }: Selection) {
  hideBusy(waiting);
  dispatch(basic.userUpdateState({ logining: false }));
}

function fail(selection: Selection, { code, description }: Envelope) {
  stop(selection);
  showFailure(`${code}，${description ?? ''}`);
}

function open<Name extends keyof Routes>(selection: Selection, name: Name, params?: Routes[Name]) {
  stop(selection);
  navigation.dispatch(
    selection.replace ? StackActions.replace(name, params) : CommonActions.navigate(name, params),
  );
}

/** Leads a new session to its company: an invitation first, else the only one, else the person's choice. */
export async function selectMyCompany(selection: Selection & { skipCheckInvite?: boolean }) {
  const { sessionId } = selection;
  if (!selection.skipCheckInvite) {
    const answer = await run(basic.userCompanyInviteListGet({ sessionId }));
    if (!succeeded(answer)) return fail(selection, answer);
    const invites = listOf(answer.data);
    if (invites.length > 1) return open(selection, 'LoginInviteList');
    if (invites.length === 1) return open(selection, 'LoginInviteAccept', { invite: invites[0] });
  }
  const answer = await run(basic.userMyCompanyListGet({ sessionId }));
  if (!succeeded(answer)) return fail(selection, answer);
  const companies = listOf(answer.data);
  if (companies.length > 1) return open(selection, 'LoginSelectMyOneCompany');
  if (companies.length === 0) return open(selection, 'LoginRegisterCompany');
  const selected = await run(basic.userSelectOneCompany({ sessionId, companyId: companies[0]?.id ?? null }));
  if (!succeeded(selected)) return fail(selection, selected);
  return selectMyRole({ ...selection, replace: false });
}

/** Leads a session with a company to its role, and then into the tabs. */
export async function selectMyRole(selection: Selection) {
  const { sessionId } = selection;
  const answer = await run(basic.userMyRoleListGet({ sessionId }));
  if (!succeeded(answer)) return fail(selection, answer);
  const roles = listOf(answer.data);
  if (roles.length > 1) return open(selection, 'LoginSelectMyOneRole');
  const selected = await run(basic.userSelectOneRole({ sessionId, roleId: roles[0]?.id ?? null }));
  if (!succeeded(selected)) return fail(selection, selected);
  const session = await run(basic.userGetSession({ sessionId }));
  if (!succeeded(session)) return fail(selection, session);
  return openTabs(selection);
}

/** For a session that has been read with its company and role. */
export function openTabs({ sessionId, waiting }: Selection) {
  hideBusy(waiting);
  postLoginFlow(sessionId);
  dispatch(basic.userUpdateState({ logining: false }));
  startAt('App');
}

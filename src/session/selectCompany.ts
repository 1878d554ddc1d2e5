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

const stop = () => void dispatch(basic.userUpdateState({ logining: false }));

/** Gives nothing after a failure, which is shown, nor once the person has left the screen meanwhile. */
async function take<D>(step: EffectAction<D>) {
  const isStillHere = noteScreen();
  const answer = await run(step);
  if (succeeded(answer) && isStillHere()) return answer;
  stop();
  if (!succeeded(answer)) showFailure(`${answer.code}，${answer.description ?? ''}`);
}

interface Ways {
  /** The next screen takes the calling one's place. */
  replace?: boolean;
  skipCheckInvite?: boolean;
}

/** Leads a new session to its company: an invitation first, else the only one, else the person's choice. */
export async function selectMyCompany({ replace, skipCheckInvite }: Ways = {}) {
  function open<Name extends keyof Routes>(name: Name, params?: Routes[Name]) {
    stop();
    navigation.dispatch(replace ? StackActions.replace(name, params) : CommonActions.navigate(name, params));
  }
  const isStillHere = noteScreen();
  // A company that they are just joining or registering is theirs by then.
  await allPerformed();
  if (!isStillHere()) return stop();
  // The session may still have the company that was chosen before.
  leaveCompany();
  if (!skipCheckInvite) {
    const answer = await take(basic.userCompanyInviteListGet());
    if (!answer) return;
    const invites = listOf(answer.data);
    if (invites.length > 1) return open('LoginInviteList');
    if (invites.length === 1) return open('LoginInviteAccept', { invite: invites[0] });
  }
  const answer = await take(basic.userMyCompanyListGet());
  if (!answer) return;
  const companies = listOf(answer.data);
  if (companies.length > 1) return open('LoginSelectMyOneCompany');
  if (companies.length === 0) return open('LoginRegisterCompany');
  const companyId = companies[0]?.id ?? null;
  if (await take(basic.userSelectOneCompany({ companyId }))) await selectMyRole();
}

/** Leads a session with a company to its role, and then into the tabs. */
export async function selectMyRole() {
  // The session may still name the role that it had before. Nothing waits for the end of that one.
  leaveCompany();
  const answer = await take(basic.userMyRoleListGet());
  if (!answer) return;
  const roles = listOf(answer.data);
  if (roles.length > 1) {
    stop();
    return navigation.navigate('LoginSelectMyOneRole');
  }
  const roleId = roles[0]?.id ?? null;
  if (!(await take(basic.userSelectOneRole({ roleId })))) return;
  if (await take(basic.userGetSession())) openTabs();
}

/** For a session that has been read with its company and role. */
export function openTabs() {
  stop();
  postLoginFlow();
  startAt('App');
}

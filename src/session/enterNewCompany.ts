import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { isUnsure, succeeded } from '@vorund/korvo-util';
import { showErrorToast, showFailure, showSuccess, whileBusy } from '../components/toast';
import { listOf } from '../helpers/records';
import { run } from '../helpers/store';
import { leaveTabs, noteScreen, startAt } from '../navigation/navigation';
import { joinColleagues, leaveCompany } from './afterLogin';
import { newestCompany } from './newestCompany';
import { forgetSession } from './restoreSession';

/** The role that registering a company gives. */
const ADMINISTRATOR = '1';

/** Moves the session that stands into the company that the person has just registered, and opens the tabs there. */
export const enterNewCompany = (name: string) => whileBusy('请稍候', () => moveInto(name));

async function moveInto(name: string) {
  const isStillHere = noteScreen();
  const answer = await run(basic.userMyCompanyListGet());
  // A service may list it only later, and the newest would be an old one.
  const company = newestCompany(listOf(answer.data).filter((one) => one.name === name));
  if (!company || !isStillHere())
    return succeeded(answer) ? showSuccess('企业已注册') : showErrorToast(answer);
  // What is sent from the tabs from now on would reach the new company.
  leaveTabs();
  const selected = await run(basic.userSelectOneCompany({ companyId: company.id }));
  if (succeeded(selected) && (await beginIn())) {
    joinColleagues();
    return startAt('App', 'My');
  }
  showFailure('切换企业失败');
  // The service may be in the new company by now, where work meant for the old one would land.
  if (succeeded(selected) || isUnsure(selected)) forgetSession();
  else startAt('App', 'My');
}

/** The service has left the former company. Tells whether the session has got a role in the new one. */
async function beginIn() {
  leaveCompany();
  for (const step of [basic.userSelectOneRole({ roleId: ADMINISTRATOR }), basic.userAutoLogin()]) {
    if (!succeeded(await run(step))) return false;
  }
  const answer = await run(basic.userGetSession());
  return succeeded(answer) && Boolean(answer.data?.cid && answer.data.roleId);
}

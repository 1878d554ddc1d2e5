import type { Session as SessionRecord } from '@vorund/korvo-basic-model/lib/records/session';
import type { authApi } from '@vorund/korvo-ws-api';
import { encryptedPassword } from '../chat/passwords';
import { play, playOpenly } from '../play';
import { Refusal } from '../refusal';
import { redeemCode, sendCode } from '../world/codes';
import { jidOf } from '../world/jid';
import { findRegion, regionResult } from '../world/regions';
import { beginSession, endSession, type Session } from '../world/sessions';
import { changeMobile, companiesOf, userOf } from '../world/worlds';

export const signInWithoutSession = playOpenly<typeof authApi>({
  plfuserMobileVerificationInfoGet({ mobile }) {
    const number = /^(?:\+?86)?0?(1[3-9]\d{9})$/.exec(mobile)?.[1];
    if (!number) throw new Refusal('手机号格式不正确');
    return sendCode(number);
  },
  plfuserMobileVerificationCodeLogin: (fields) => beginSession(userOf(redeemCode(fields))),
});

export const signIn = play<typeof authApi>({
  plfuserAutoLogin: () => null,
  plfuserLogout: (_, session) => void endSession(session),
  plfuserGetSession: (_, session) => sessionRecord(session),
  plfuserMyCompanyListGet: (_, { user }) =>
    companiesOf(user).map(({ id, name, regTime }) => ({ id, name, regTime })),
  plfuserSelectOneCompany({ companyId }, session) {
    const company = companiesOf(session.user).find(({ id }) => id === String(companyId));
    if (!company) throw new Refusal('您不在该企业中');
    session.chosenCompany = company;
  },
  plfuserMyRoleListGet: (_, { me }) => me.roles.map(({ id, name }) => ({ id, name })),
  plfuserSelectOneRole({ roleId }, session) {
    const role = session.me.roles.find(({ id }) => String(id) === String(roleId));
    if (!role && roleId !== null) throw new Refusal('您没有该权限');
    session.role = role;
  },
  plfuserQrCodeLogin({ token }) {
    if (!token) throw new Refusal('二维码已失效，请刷新后重新扫描');
  },
  plfuserMobileChange: (fields, { user }) => changeMobile(user, redeemCode(fields)),
  plfuserUnbind(fields, { user }) {
    redeemCode(fields);
    user.loginWays = user.loginWays.filter((way) => way !== fields.type);
  },
});

function sessionRecord({ user, chosenCompany: company, role }: Session): SessionRecord {
  const employee = company?.employees.find(({ userId }) => userId === user.userId);
  return {
    userId: user.userId,
    loginMobile: user.mobile,
    availableLoginWays: user.loginWays,
    fullname: employee?.fullname ?? user.fullname,
    user: {
      jid: jidOf(user.userId),
      jidPassword: encryptedPassword(jidOf(user.userId)),
      mobile: user.mobile,
      fullName: user.fullname,
    },
    cid: company?.id,
    pid: employee?.pid,
    enoId: employee?.enoId,
    orgId: employee?.orgId,
    eno: { pno: employee?.pno },
    company: company && {
      jid: jidOf(company.id),
      regTime: company.regTime,
      name: company.name,
      idName: company.id,
      regionId: company.regionId,
      regionName: findRegion(company.regionId)?.name,
      regionResult: regionResult(company.regionId),
      completeExpenseInitSetup: company.completeExpenseInitSetup,
    },
    roleId: role?.id,
    role: role && { name: role.name, code: role.code, grantUis: [] },
    availableProducts: role?.products.map((productId) => ({ productId })),
  };
}

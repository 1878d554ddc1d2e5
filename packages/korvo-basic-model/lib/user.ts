import {
  act,
  defineModel,
  type Effect,
  getStorage,
  type Json,
  load,
  type Operation,
  own,
  succeeded,
  type Tools,
  takeTurnsInSession,
} from '@vorund/korvo-util';
import authApi from '@vorund/korvo-ws-api/lib/authApi';
import basicApi from '@vorund/korvo-ws-api/lib/basicApi';
import pmApi from '@vorund/korvo-ws-api/lib/pmApi';
import type { Company, Invitation, NamedCompany, Role, Session } from './records/session';

/** Removed from storage by a logout: the session, and the tab histories of every product. */
const SESSION_KEYS = [
  'sessionId',
  'autoLoginExpired',
  ...['EMPLOYEE', 'EXPENSE', 'HR', 'PAYROLL', 'PERSON', 'TIME', 'RS', 'PM'].map(
    (product) => `router:${product}`,
  ),
];

/** Signing in happens outside any session, so the answer says nothing about the one in the store. */
const unchecked = { unchecked: true };

const keepSessionId = (sessionId: string) => {
  // Of an answer without one, a browser would keep the text "null".
  if (sessionId) getStorage().setItemAsync('sessionId', sessionId);
  return { type: 'updateState', payload: { sessionId } };
};
const login = { store: keepSessionId };

const keepGivenId = {
  store: (_: Json, { sessionId }: Json) => ({ type: 'updateState', payload: { sessionId } }),
};

/** What reaches the service last is what stands: each of these waits until the one before has arrived. */
const inTurn = takeTurnsInSession();

const ordered = <E extends Effect>(effect: E): E => ({
  ...effect,
  run: (tools) => inTurn(tools.payload.sessionId, () => effect.run(tools)),
});

/** Changes the session record of the service, and then the one in the store in the same way. */
async function changeSession(
  tools: Tools,
  operation: Operation,
  patch: (session: Session) => Partial<Session>,
) {
  const answer = await inTurn(tools.payload.sessionId, () => tools.call(operation));
  if (succeeded(answer)) {
    const session = tools.select(({ user }) => user.session) ?? {};
    tools.put({ type: 'updateState', payload: { session: { ...session, ...patch(session) } } });
  }
  tools.settle(answer);
}

export const user = defineModel('user', '用户', {
  state: {
    logining: false,
    sessionId: null as string | null,
    session: null as Session | null,
    myCompanyId: null,
    myRoleId: null,
    companyInviteList: [] as Invitation[],
    company: null as Company | null,
    myCompanyList: [] as NamedCompany[],
    myRoleList: [] as Role[],
  },
  effects: {
    getSession: load(authApi.plfuserGetSession, 'session', {
      store: (session, { sessionId }) => ({ type: 'updateState', payload: { sessionId, session } }),
    }),
    autoLogin: act(authApi.plfuserAutoLogin, keepGivenId),
    generateQRCode: act(authApi.plfuserGenerateQRCode, { flag: 'generatingQRCode', ...unchecked }),
    checkQRCodeStatus: act(authApi.plfuserCheckQRCodeStatus, {
      ...unchecked,
      store: (data) => (data?.status === 'granted' ? keepSessionId(data.sessionId) : undefined),
    }),
    qrCodeLogin: act(authApi.plfuserQrCodeLogin),
    mobileVerificationInfoGet: act(authApi.plfuserMobileVerificationInfoGet, unchecked),
    mobileVerificationCodeLogin: act(authApi.plfuserMobileVerificationCodeLogin, { ...unchecked, ...login }),
    accountPasswordLogin: act(authApi.plfuserLogin, { ...unchecked, ...login }),
    myCompanyListGet: load(authApi.plfuserMyCompanyListGet, 'myCompanyList', { reset: true }),
    myRoleListGet: load(authApi.plfuserMyRoleListGet, 'myRoleList', { reset: true }),
    companyInviteListGet: load(authApi.plfuserCompanyInviteListGet, 'companyInviteList'),
    companyInviteAccept: act(authApi.plfuserCompanyInviteAccept, keepGivenId),
    companyInviteRefuse: act(authApi.plfuserCompanyInviteRefuse, keepGivenId),
    applyCompanyJoin: act(authApi.plfuserApplyCompanyJoin),
    companyRegist: act(authApi.plfuserCompanyRegist),
    selectOneCompany: ordered(act(authApi.plfuserSelectOneCompany)),
    selectOneRole: ordered(act(authApi.plfuserSelectOneRole)),
    selectOneProduct: act(authApi.plfuserSelectOneProduct),
    searchCompany: act(authApi.plfuserSearchCompany, { flag: 'searchingCompany' }),
    companyGet: load(authApi.plfuserCompanyGet, 'company'),
    companyDropApply: act(basicApi.userCompanyDropApply),
    /** Ends the session on the device first: the service may be slow, or out of reach. */
    logout: own('sessionId', async ({ put, call, settle }) => {
      for (const key of SESSION_KEYS) {
        getStorage().removeItemAsync(key);
        console.log('[@vorund/korvo-basic-model/lib/user]', `[* logout] remove ${key} from localStorage`);
      }
      for (const type of ['im/xmppDisconnect', 'router/clear', 'im/clear', 'user/clear']) put({ type });
      settle(await call(authApi.plfuserLogout));
    }),
    companyQuit: act(authApi.plfuserCompanyQuit),
    fullnameUpdate: own('sessionId fullname', async (tools) => {
      const { fullname } = tools.payload;
      // What a person is called in the company stays: it stands on what they ask for.
      await changeSession(tools, basicApi.userFullNameUpdate, ({ user }) => ({
        user: { ...user, fullName: fullname },
      }));
    }),
    avatarUpdate: own('sessionId avatarFileId avatarFilePath', async (tools) => {
      const { avatarFileId, avatarFilePath } = tools.payload;
      await changeSession(tools, basicApi.userAvatarUpdate, (session) => ({
        user: { ...session.user, avatarFileId, avatarFilePath },
      }));
    }),
    mobileChange: own('sessionId mobile token verificationCode', async (tools) => {
      const { mobile } = tools.payload;
      await changeSession(tools, authApi.plfuserMobileChange, (session) => ({
        loginMobile: mobile,
        user: { ...session.user, mobile },
      }));
    }),
    saveIosToken: act(basicApi.userSaveIosToken),
    deleteIosToken: act(basicApi.userDeleteIosToken),
    updateIosBadge: act(basicApi.userUpdateIosBadge),
    saveMipushToken: act(basicApi.userSaveMipushToken),
    deleteMipushToken: act(basicApi.userDeleteMipushToken, { fields: 'sessionId token' }),
    saveHwpushToken: act(basicApi.userSaveHwpushToken),
    deleteHwpushToken: act(basicApi.userDeleteHwpushToken, { fields: 'sessionId token' }),
    wechatLogin: act(authApi.plfuserWechatLogin, login),
    alipayLogin: act(authApi.plfuserAlipayLogin, login),
    unbind: own('sessionId token verificationCode type', async (tools) => {
      const { type } = tools.payload;
      await changeSession(tools, authApi.plfuserUnbind, ({ availableLoginWays }) => ({
        availableLoginWays: (availableLoginWays ?? []).filter((way) => way !== type),
      }));
    }),
    modifyAccountPassword: act(pmApi.platformModifyAccountPassword),
  },
});

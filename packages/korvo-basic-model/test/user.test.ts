import { createActions, createStore, type Envelope, type Json } from '@vorund/korvo-util';
import { beforeEach, expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { router } from '../lib/router';
import { user } from '../lib/user';

const service = fakeService();
const actions = createActions({ user, router });
const ok = (data: Json = null): Envelope => ({ code: '2000', data });
const refusal: Envelope = { code: '3001', description: 'no', data: null };

let store: ReturnType<typeof createStore>;
const state = () => store.getState().user;

beforeEach(() => {
  store = createStore([user, router]);
  service.posts = [];
  service.stored.clear();
});

const session = {
  cid: 'c',
  fullname: '李雷',
  loginMobile: '13800000000',
  availableLoginWays: ['wechat', 'alipay'],
  user: { jid: 'j' },
};
const avatar = { avatarFileId: 'f', avatarFilePath: '/f' };
const change = { sessionId: 's', token: 't', verificationCode: '1' };
const mobile = '13900000000';

test.each([
  {
    name: 'name',
    action: actions.userFullnameUpdate({ sessionId: 's', fullname: '韩梅' }),
    body: { sessionId: 's', fullname: '韩梅' },
    ofUser: { fullName: '韩梅' },
  },
  {
    name: 'avatar',
    action: actions.userAvatarUpdate({ sessionId: 's', ...avatar }),
    body: { sessionId: 's', avatarFileId: 'f' },
    ofUser: avatar,
  },
  {
    name: 'mobile',
    action: actions.userMobileChange({ ...change, mobile }),
    body: change,
    patch: { loginMobile: mobile },
    ofUser: { mobile },
  },
  {
    name: 'sign-in ways',
    action: actions.userUnbind({ ...change, type: 'wechat' }),
    body: { ...change, type: 'wechat' },
    patch: { availableLoginWays: ['alipay'] },
  },
])('a changed $name shows in the session at once', async ({ action, body, patch, ofUser }) => {
  store.dispatch(actions.userUpdateState({ sessionId: 's', session }));
  service.reply = refusal;
  await store.dispatch(action);
  expect(state().session).toEqual(session);

  service.reply = ok();
  await store.dispatch(action);
  expect(service.posts[1].body).toEqual(body);
  expect(state().session).toEqual({ ...session, ...patch, user: { ...session.user, ...ofUser } });
});

test('one change waits for the one before, but not for those of a former session', async () => {
  service.reply = ({ sessionId }) => (sessionId === 'former' ? new Promise(() => {}) : ok());
  void store.dispatch(actions.userAvatarUpdate({ sessionId: 'former', ...avatar }));
  void store.dispatch(actions.userFullnameUpdate({ sessionId: 'former', fullname: '韩梅' }));
  await store.dispatch(actions.userSelectOneRole({ sessionId: 's', roleId: '1' }));
  expect(service.posts.map(({ path }) => path)).toEqual(['/user/avatarUpdate', '/plfuser/selectOneRole']);
});

test.each<[string, Envelope | Error, string]>([
  ['the service agrees', ok(), 'success'],
  ['the service refuses', refusal, 'error'],
  ['it shows that there is no network', new Error('unreachable'), 'error'],
])('a logout ends the session on the device before %s', async (_, reply, callback) => {
  store.dispatch(actions.userUpdateState({ sessionId: 's', session }));
  store.dispatch({ type: 'router/addTab', payload: { tab: {}, rootLocation: '/' } });
  for (const key of ['sessionId', 'autoLoginExpired', 'router:HR', 'router:PM', 'deviceCode']) {
    service.stored.set(key, 'x');
  }
  let whenAsked: Json;
  service.reply = () => {
    whenAsked = store.getState();
    if (reply instanceof Error) throw reply;
    return reply;
  };
  const told: string[] = [];
  await store.dispatch(
    actions.userLogout({
      sessionId: 's',
      onSuccess: () => told.push('success'),
      onError: () => told.push('error'),
    }),
  );
  expect(told).toEqual([callback]);
  expect([...service.stored.keys()]).toEqual(['deviceCode']);
  expect(whenAsked).toEqual({ user: user.state, router: router.state });
});

const qrCode = () => actions.userCheckQRCodeStatus({ qrcode: 'q' });

test.each([
  ['a code that was granted', qrCode, ok({ status: 'granted', sessionId: 'new' }), 'new'],
  ['a code that still waits', qrCode, ok({ status: 'waiting' }), null],
  ['a code without data', qrCode, ok(), null],
  ['an accepted password', () => actions.userAccountPasswordLogin({ account: 'a' }), ok('new'), 'new'],
  ['a refused password', () => actions.userAccountPasswordLogin({ account: 'a' }), refusal, null],
])('%s decides whether a session begins', async (_, action, reply, sessionId) => {
  service.reply = reply;
  await store.dispatch(action());
  expect(state().sessionId).toBe(sessionId);
  expect(service.stored.get('sessionId') ?? null).toBe(sessionId);
});

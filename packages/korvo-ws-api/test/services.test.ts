import { type Operation, words } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import * as apis from '../lib';

const services = Object.entries(apis).filter(([, api]) => 'setHost' in api);
const service = fakeService();

const operationsOf = (api: object) =>
  Object.entries<Operation>(api as never).filter(([, member]) => 'fields' in member);

test.each(services)('%s: each operation posts its own fields to its own path', async (_, api) => {
  const operations = operationsOf(api);
  service.posts = [];
  for (const [, operation] of operations) {
    const args = Object.fromEntries(operation.fields.map((field) => [field, `a ${field}`]));
    await operation({ ...args, onSuccess() {}, notAField: 1 });
  }
  expect(service.posts.map(({ path }) => path.replace(/\//g, '').toLowerCase())).toEqual(
    operations.map(([operation]) => operation.replace('_', '').toLowerCase()),
  );
  expect(new Set(service.posts.map(({ path }) => path)).size).toBe(operations.length);
  expect(service.posts.map(({ body }) => Object.keys(body))).toEqual(
    operations.map(([, { fields }]) => fields),
  );
});

test('only signing in, and what concerns nobody, goes without a session id', () => {
  const open = services
    .flatMap(([, api]) => operationsOf(api))
    .filter(([, { fields }]) => !fields.includes('sessionId'));
  expect(open.map(([operation]) => operation).sort()).toEqual(
    words(`
      plfuserLogin plfuserMobileVerificationInfoGet plfuserMobileVerificationCodeLogin
      plfuserEmailVerificationInfoGet plfuserEmailVerificationCodeLogin plfuserWechatLogin plfuserAlipayLogin
      plfuserAlipayGenerateAuthInfo plfuserGenerateQRCode plfuserCheckQRCodeStatus plfuserCompanyGet
      sysDicModulesGet sysDicModuleNodesGet paySectionElementsGet
      timeSettleStart timeSettleStop timeSettleStatusSet timeSettleWorkGroupListGet
      logQuery logSend platform_appQuery platform_appGet platform_appUpdateInfo platformTesterWhitelistGetByMobile
      platform_tikiUserAdd platform_tikiUserDelete
    `).sort(),
  );
});

test('an operation asks the host of the moment, leaves out what it is not given, and sends null as null', async () => {
  const { sysCodeTableGet, sysDicModulesGet, setHost, getHost } = apis.basicApi;
  service.posts = [];
  setHost('http://other/api');
  await sysCodeTableGet({ sessionId: 's1' });
  setHost();
  expect(getHost()).toBe('');
  await sysCodeTableGet({ sessionId: 's1', tableName: null });
  await sysDicModulesGet();
  await expect(sysCodeTableGet()).rejects.toThrow();
  expect(service.posts).toEqual([
    { path: '/api/sys/codeTableGet', body: { sessionId: 's1' } },
    { path: '/sys/codeTableGet', body: { sessionId: 's1', tableName: null } },
    { path: '/sys/dicModulesGet', body: {} },
  ]);
});

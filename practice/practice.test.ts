import type { Json } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { mobileOf, type Person } from './people';
import { createServer } from './server';

const server = createServer();

async function post(path: string, body: object) {
  const response = await server.inject({ method: 'POST', url: path, payload: body });
  return response.statusCode === 200 ? response.json() : { status: response.statusCode };
}

/** Signs in and chooses the first company and the first role. */
async function enter(person: Person, lastFour: string) {
  const mobile = mobileOf(person, lastFour);
  const sent = await post('/api/auth/plfuser/mobileVerificationInfoGet', { mobile });
  const { token, code } = sent.data;
  const signedIn = await post('/api/auth/plfuser/mobileVerificationCodeLogin', {
    token,
    verificationCode: code,
  });
  const ask = async (path: string, body = {}) => post(`/api/${path}`, { sessionId: signedIn.data, ...body });
  const [company] = (await ask('auth/plfuser/myCompanyListGet')).data;
  await ask('auth/plfuser/selectOneCompany', { companyId: company.id });
  const [role] = (await ask('auth/plfuser/myRoleListGet')).data;
  await ask('auth/plfuser/selectOneRole', { roleId: role.id });
  return ask;
}

test('numbers with the same ending share a company, and no other number does', async () => {
  const [administrator, colleague, stranger] = await Promise.all([
    enter('administrator', '1001'),
    enter('employee', '1001'),
    enter('employee', '1002'),
  ]);
  const name = '澄湖东湖分公司';
  await administrator('auth/plfuser/companyRegist', { company: { name, regUserFullname: '王敏' } });

  const seenBy = async (ask: typeof colleague) =>
    (await ask('auth/plfuser/searchCompany', { searchText: name })).data.length;
  expect(await seenBy(colleague)).toBe(1);
  expect(await seenBy(stranger)).toBe(0);
});

test('lists name the records of other lists by their ids', async () => {
  const ask = await enter('administrator', '1005');
  const read = async (path: string) => (await ask(path)).data;
  const units = new Map(
    (await read('hr/tree/primaryGet')).nodes.map((unit: Json) => [unit.objectId, unit.objectName]),
  );
  const employees = await read('hr/employee/listGetWithUserId');
  expect(employees.length).toBeGreaterThan(250);
  for (const { orgId, orgName } of employees) expect(units.get(orgId)).toBe(orgName);

  const jobs = new Map((await read('hr/job/listGet')).map((job: Json) => [job.jobId, job.name]));
  for (const { jobId, jobName } of await read('hr/pos/listGet')) expect(jobs.get(jobId)).toBe(jobName);

  const { pid, userId } = await read('auth/plfuser/getSession');
  expect(employees).toContainEqual(expect.objectContaining({ pid, userId }));
});

test('an ordered fault meets one operation in one world, as often as it was ordered', async () => {
  const [here, elsewhere] = await Promise.all([enter('employee', '1003'), enter('employee', '1004')]);
  const refuse = { code: '5001', description: '系统繁忙' };
  await post('/control', {
    mobile: mobileOf('employee', '1003'),
    operation: '/plfuser/getSession',
    refuse,
    times: 2,
  });

  const getSession = 'auth/plfuser/getSession';
  expect((await elsewhere(getSession)).code).toBe('2000');
  expect((await here('auth/plfuser/autoLogin')).code).toBe('2000');
  expect(await here(getSession)).toMatchObject(refuse);
  expect(await here(getSession)).toMatchObject(refuse);
  expect((await here(getSession)).code).toBe('2000');
});

test('what is not played fails and names itself; an unknown session is invalid', async () => {
  const answer = await post('/api/hr/eno/dance', {});
  expect(answer).toMatchObject({ code: '9404', description: expect.stringContaining('/eno/dance') });
  expect(await post('/api/auth/plfuser/getSession', { sessionId: 'x' })).toMatchObject({ code: '4000' });
});

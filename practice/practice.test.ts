import type { Json } from '@vorund/korvo-util';
import { joinStream } from '@vorund/korvo-ws-api/lib/utils/stream';
import { expect, test, vi } from 'vitest';
import { mailboxOf } from './chat/mailbox';
import { mobileOf, type Person } from './people';
import { createServer } from './server';
import { jidOf } from './world/jid';

const server = createServer();

async function post(path: string, body: object) {
  const response = await server.inject({ method: 'POST', url: path, payload: body });
  if (response.headers['korvo-data-type'] === 'array') return joinStream(response.body);
  return response.statusCode === 200 ? response.json() : { status: response.statusCode };
}

/** Signs in and chooses the first company and the first role. */
const enter = (person: Person, lastFour: string) => enterAs(mobileOf(person, lastFour));

async function enterAs(mobile: string) {
  const sent = await post('/api/auth/plfuser/mobileVerificationInfoGet', { mobile });
  const { token, code } = sent.data;
  const signedIn = await post('/api/auth/plfuser/mobileVerificationCodeLogin', {
    token,
    verificationCode: code,
  });
  const sessionId = signedIn.data;
  const ask = Object.assign((path: string, body = {}) => post(`/api/${path}`, { sessionId, ...body }), {
    sessionId,
  });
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
  for (const { orgId, orgName } of await read('hr/employee/listGet')) expect(units.get(orgId)).toBe(orgName);

  const jobs = new Map((await read('hr/job/listGet')).map((job: Json) => [job.jobId, job.name]));
  for (const { jobId, jobName } of await read('hr/pos/listGet')) expect(jobs.get(jobId)).toBe(jobName);

  const { pid, userId } = await read('auth/plfuser/getSession');
  expect(employees).toContainEqual(expect.objectContaining({ pid, userId }));
});

test('a request moves through the inboxes of its approvers, and back to the applicant', async () => {
  const [applicant, manager, administrator] = await Promise.all(
    (['employee', 'manager', 'administrator'] as const).map((person) => enter(person, '1006')),
  );
  const userIdOf = async (ask: typeof applicant) => (await ask('auth/plfuser/getSession')).data.userId;
  const subject = '请假申请';
  const newest = async (ask: typeof applicant, list: string) =>
    (await ask(`hr/afRequest/${list}`)).data.find((one: Json) => one.abstractDatabase.includes('2031-05-06'));

  const leave = { dateFrom: '2031-05-06', dateTo: '2031-05-07T00:00', timeLengthType: 3 };
  await applicant('time/myTimeAsk/submit', {
    askTypeId: 'PRIVATE_LEAVE',
    ask: { askTypeId: 'PRIVATE_LEAVE', tmTypeId: 420, leave },
    enoIds: [],
    approverUserIds: [await userIdOf(manager)],
    reviewerUserIds: [],
  });
  const atManager = await newest(manager, 'mySuspendedList');
  expect(atManager).toMatchObject({
    subject: expect.stringContaining(subject),
    abstractDatabase: '年休假 2031-05-06',
  });
  const askId = atManager.transKeys[0].value;
  const decision = { askId, requestStepId: atManager.requestStepId, comment: null };
  expect(await applicant('time/myTimeAsk/approve', decision)).toMatchObject({ code: '3000' });
  const forwardUserId = await userIdOf(administrator);
  await manager('time/myTimeAsk/approveAndForward', { ...decision, forwardUserId });

  expect(await newest(manager, 'mySuspendedList')).toBeUndefined();
  expect(await newest(manager, 'myProcessedListGet')).toMatchObject({ statusId: '0' });
  const ask = (await administrator('time/timeAsk/detailGet', { askId })).data;
  await administrator('time/myTimeAsk/deny', { ask, comment: '人手不足' });
  expect(await newest(applicant, 'myList')).toMatchObject({ statusId: '3' });
});

test('a leave that is withdrawn after it was granted is marked so for both, and its approver is told', async () => {
  const [applicant, manager] = await Promise.all([enter('employee', '1014'), enter('manager', '1014')]);
  const own = async () => (await applicant('hr/afRequest/myList')).data;
  const leave = (await own()).find(
    ({ transId, statusId }: Json) => transId === 'TIME_ASK' && statusId === '2',
  );
  await applicant('time/myTimeAsk/cancel', { askId: leave.transKeys[0].value });
  const withdrawn = {
    requestId: leave.requestId,
    subject: `${leave.subject}已撤销`,
    statusId: '5',
    statusName: '已撤销',
  };
  const marked = expect.arrayContaining([expect.objectContaining(withdrawn)]);
  expect(await own()).toEqual(marked);
  expect((await manager('hr/afRequest/myProcessedListGet')).data).toEqual(marked);
  const { userId } = (await manager('auth/plfuser/getSession')).data;
  expect(mailboxOf(jidOf(userId)).messages.at(-1)?.content).toContain(withdrawn.subject);
});

test.each(['manager', 'administrator'] as const)(
  'of two approvers, the %s decides first when named first',
  async (first) => {
    const applicant = await enter('employee', '1011');
    const second = first === 'manager' ? 'administrator' : 'manager';
    const approvers = await Promise.all([enter(first, '1011'), enter(second, '1011')]);
    const approverPidList = await Promise.all(
      approvers.map(async (ask) => (await ask('auth/plfuser/getSession')).data.pid),
    );
    const cashAdvance = { purpose: `先由${first}审批`, amount: 500 };
    await applicant('exp/myExpApplication/expCashAdvanceApply', { approverPidList, cashAdvance });
    const waiting = await Promise.all(approvers.map((ask) => ask('hr/afRequest/mySuspendedList')));
    expect(waiting.map((list) => JSON.stringify(list).includes(cashAdvance.purpose))).toEqual([true, false]);
  },
);

test('who is taken on in a new unit can sign in, and asks whom they report to', async () => {
  const [officer, manager] = await Promise.all([enter('administrator', '1013'), enter('manager', '1013')]);
  const name = '客户成功部';
  await officer('hr/org/add', { orgNode: { name } });
  const { nodes } = (await officer('hr/tree/primaryGet')).data;
  const orgId = nodes.find((unit: Json) => unit.objectName === name)?.objectId;
  const mobile = '13811111013';
  const form = { name: '周小满', genderId: 1, mobile, orgId, employDate: '2027-01-04' };
  await officer('hr/employee/simpleRegister', { form });

  const newcomer = await enterAs(mobile);
  const { enoId, ...session } = (await newcomer('auth/plfuser/getSession')).data;
  expect(session).toMatchObject({ fullname: '周小满', orgId });
  const { pid } = (await manager('auth/plfuser/getSession')).data;
  await officer('hr/eno/reportToAdd', { enoId, reportToId: pid });
  const [approver] = (await newcomer('hr/afRequest/approverListGet')).data;
  expect(approver).toMatchObject({ approverPid: pid });
});

test('a role begins on the day when it is given', async () => {
  vi.useFakeTimers({ now: new Date('2027-05-06T10:00'), toFake: ['Date'] });
  const ask = await enter('administrator', '1015');
  const { pid } = (await ask('auth/plfuser/getSession')).data;
  await ask('hr/sys/userRoleAdd', { pid, roleId: 4 });
  const roles = (await ask('hr/sys/userRoleListGet', { pid })).data;
  expect(roles.map(({ dateFrom }: Json) => dateFrom)).toEqual(['2015-03-18', '2027-05-06']);
  vi.useRealTimers();
});

test('an ordered fault meets one operation in one world, as often as it was ordered', async () => {
  const [here, elsewhere] = await Promise.all([enter('employee', '1003'), enter('employee', '1004')]);
  const refuse = { code: '5001', description: '系统繁忙' };
  const order = { mobile: mobileOf('employee', '1003'), operation: '/plfuser/getSession' };
  await post('/control', { ...order, refuse, times: 2 });
  await post('/control', { ...order, status: 502 });

  const getSession = 'auth/plfuser/getSession';
  expect((await elsewhere(getSession)).code).toBe('2000');
  expect((await here('auth/plfuser/autoLogin')).code).toBe('2000');
  expect(await here(getSession)).toMatchObject(refuse);
  expect(await here(getSession)).toMatchObject(refuse);
  expect(await here(getSession)).toEqual({ status: 502 });
  expect((await here(getSession)).code).toBe('2000');
});

test('a changed name and number are still there at the next sign-in', async () => {
  const ask = await enter('employee', '1008');
  const { pid } = (await ask('auth/plfuser/getSession')).data;
  const mobile = '13100001009';
  await ask('hr/user/fullNameUpdate', { fullname: '沈知夏' });
  const { token, code } = (await ask('auth/plfuser/mobileVerificationInfoGet', { mobile })).data;
  await ask('auth/plfuser/mobileChange', { token, verificationCode: code });

  const again = await enterAs(mobile);
  expect((await again('auth/plfuser/getSession')).data).toMatchObject({
    pid,
    cid: '100801',
    user: { fullName: '沈知夏' },
    loginMobile: mobile,
  });
});

test('an uploaded file is served at its path, to sessions only', async () => {
  const ask = await enter('employee', '1007');
  const form = new FormData();
  form.append('file', new Blob(['票据'], { type: 'image/png' }), '发票 1.png');
  form.append('sessionId', ask.sessionId);
  const uploaded = await server.inject({ method: 'POST', url: '/api/oss/file/upload', payload: form });
  const { path, size } = uploaded.json().data;

  const served = await server.inject(`${path}?sessionId=${ask.sessionId}`);
  expect(served.body).toBe('票据');
  expect(served.headers).toMatchObject({ 'content-type': 'image/png', 'content-length': String(size) });
  expect((await server.inject(`${path}?sessionId=x`)).statusCode).toBe(403);
});

test('what is not played fails and names itself; an unknown session is invalid', async () => {
  const answer = await post('/api/hr/eno/dance', {});
  expect(answer).toMatchObject({ code: '9404', description: expect.stringContaining('/eno/dance') });
  expect(await post('/api/auth/plfuser/getSession', { sessionId: 'x' })).toMatchObject({ code: '4000' });
});

test('the month that is being paid stays until somebody goes on to the next', async () => {
  vi.useFakeTimers({ now: new Date('2027-12-31T23:59'), toFake: ['Date'] });
  const ask = await enter('administrator', '1012');
  const newest = async () => (await ask('payroll/payOrg/payMonthListGet')).data[0];
  expect(await newest()).toMatchObject({ year: 2027, seqInYear: 12 });
  vi.setSystemTime(new Date('2028-01-01T00:01'));
  expect(await newest()).toMatchObject({ year: 2027, seqInYear: 12 });
  vi.useRealTimers();
});

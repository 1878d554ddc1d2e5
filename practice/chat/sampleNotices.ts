import type { Json } from '@vorund/korvo-util';
import { Refusal } from '../refusal';
import { type Employee, nameIn } from '../world/company';
import { jidOf } from '../world/jid';
import { companiesOf, userOf } from '../world/worlds';
import { type Notices, notify } from './notify';

const column = (name: string, nameConcept: string, value: string, datatypeName = 'currency') => ({
  name,
  nameConcept,
  datatypeName,
  values: [value],
});

const payElement = (name: string, nameConcept: string, amount: string, ...more: object[]) => ({
  name,
  nameConcept,
  dataColumns: [column('pay_value', '金额', amount), ...more],
});

const advicePage = ({ fullname, pno, enoId }: Employee, orgName: string) => ({
  name: fullname,
  pno,
  orgName,
  enoId,
  year: '2020',
  month: '9',
  elementDatas: [
    payElement('ern_salary', '月薪', '16,000.00', column('base_pay', '基本工资', '12,000.00')),
    payElement('ern_overtime', '加班工资', '1,250.00', column('hours', '小时', '12.5', 'numeric')),
    payElement('ern_bonus', '奖金', '1,250.00'),
    payElement('ded_sb', '代缴社保', '1,680.00'),
    payElement('ded_fund', '代缴公积金', '1,280.00'),
    payElement('ded_tax', '代扣税', '316.20'),
    { name: 'ern_gc', nameConcept: '稿酬', dataColumns: [] },
  ],
  pay: {
    name: 'pay',
    nameConcept: '合计',
    dataColumns: [
      column('gross_earn', '应发', '18,500.00'),
      column('deduction', '应扣', '3,276.20'),
      column('net_pay', '实发', '15,223.80'),
    ],
  },
});

/** A believable notice of each event, for trying a screen before anything has happened. */
const sampleNotices = (me: Employee, orgName: string): Notices => ({
  'auth#sessionreload': { subject: '会话已更新' },
  'auth#sessionclose': { subject: '会话已关闭', deviceCode: '' },
  'pay#advice': {
    subject: '2020年9月薪酬通知',
    enoId: me.enoId,
    periodId: '202009',
    advicePage: advicePage(me, orgName),
  },
  'af#afnotify': {
    id: '1',
    afRequestId: '1',
    subject: '许文博的报销单等待您审批',
    transId: 'EXP_REPORT',
    from_name: '许文博',
    to_name: me.fullname,
    status_id: '1',
    status_name: '待审批',
    approvalModuleId: 'Std.ExpenseReportApprove',
    msgId: '1',
  },
  'remind#auto': { id: '1', type: '1', subject: '本周有3位同事过生日' },
  'imail#imailnotify': {
    imail_id: '1',
    subject: '国庆节放假安排',
    from_pid: '1',
    from_jid: jidOf('1'),
    from_name: '人力资源部',
  },
  'ask#selfEntryAsk': { subject: '请填报个人资料', summary: '学历、紧急联系人', pid: me.pid },
});

/** Sends a notice on demand: a sample, with the values that the order gives. */
export function orderNotice({ mobile, event, notice }: Json) {
  const user = userOf(String(mobile));
  const [company] = companiesOf(user);
  const me = company?.employees.find(({ userId }) => userId === user.userId);
  if (!me) throw new Refusal('Give the mobile of somebody who works in a company');
  const samples = sampleNotices(me, nameIn(company.orgs, me.orgId) ?? '');
  if (!(event in samples)) throw new Refusal(`event is one of ${Object.keys(samples).join(', ')}`);
  notify(user, company, event, { ...samples[event as keyof Notices], ...notice });
}

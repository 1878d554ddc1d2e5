import type { Json } from '@vorund/korvo-util';
import { Refusal } from '../refusal';
import type { Company, Employee } from '../world/company';
import { jidOf } from '../world/jid';
import { payAdvice } from '../world/payAdvice';
import { companiesOf, userOf } from '../world/worlds';
import { type Notices, notify } from './notify';

/** A believable notice of each event, for trying a screen before anything has happened. */
const sampleNotices = (company: Company, me: Employee): Notices => ({
  'auth#sessionreload': { subject: '会话已更新' },
  'auth#sessionclose': { subject: '会话已关闭', deviceCode: '' },
  'pay#advice': payAdvice(company, me, { year: 2020, seqInYear: 9 }),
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
  const samples = sampleNotices(company, me);
  if (!(event in samples)) throw new Refusal(`event is one of ${Object.keys(samples).join(', ')}`);
  notify(user, company, event, { ...samples[event as keyof Notices], ...notice });
}

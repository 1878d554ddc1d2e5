import { notify } from '../chat/notify';
import type { Company, Employee, Mail } from './company';
import { now } from './dates';
import { jidOf } from './jid';

/** Keeps an announcement, and tells those with an account that it is there. */
export function sendMail(
  company: Company,
  from: Employee,
  { subject, content }: Pick<Mail, 'subject' | 'content'>,
  to: Employee[],
) {
  const id = company.newId();
  company.mails.push({ id, subject, content, fromName: from.fullname, sendTime: now() });
  for (const employee of to.filter(({ userId }) => userId)) {
    notify(employee, company, 'imail#imailnotify', {
      imail_id: id,
      subject,
      from_pid: from.pid,
      from_jid: jidOf(from.userId),
      from_name: from.fullname,
    });
  }
}

import type { Json } from '@vorund/korvo-util';
import type { hrApi } from '@vorund/korvo-ws-api';
import { notify } from '../chat/notify';
import { play } from '../play';
import { Refusal } from '../refusal';
import { now } from '../world/dates';
import { jidOf } from '../world/jid';

export const mail = play<typeof hrApi>({
  imailSend({ subject, content, toArr }, { company, me }) {
    const letter = {
      id: company.newId(),
      subject,
      content,
      fromName: me.fullname,
      sendTime: now(),
    };
    company.mails.push(letter);
    const receivers = new Set(toArr.map(({ toPid }: Json) => String(toPid)));
    for (const employee of company.employees.filter(({ pid, userId }) => userId && receivers.has(pid))) {
      notify(employee, company, 'imail#imailnotify', {
        imail_id: letter.id,
        subject,
        from_pid: me.pid,
        from_jid: jidOf(me.userId),
        from_name: me.fullname,
      });
    }
  },
  imailGet({ id }, { company }) {
    const letter = company.mails.find((one) => one.id === String(id));
    if (!letter) throw new Refusal('公告不存在或已被删除');
    return letter;
  },
});

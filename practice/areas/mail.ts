import type { Json } from '@vorund/korvo-util';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { sendMail } from '../world/mails';

export const mail = play<typeof hrApi>({
  imailSend({ toArr, ...letter }, { company, me }) {
    const receivers = new Set(toArr.map(({ toPid }: Json) => String(toPid)));
    sendMail(
      company,
      me,
      letter,
      company.employees.filter(({ pid }) => receivers.has(pid)),
    );
  },
  imailGet({ id }, { company }) {
    const letter = company.mails.find((one) => one.id === String(id));
    if (!letter) throw new Refusal('公告不存在或已被删除');
    return letter;
  },
});

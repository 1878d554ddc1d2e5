import type { NoticeType } from '@vorund/korvo-basic-model/lib/records/chat';
import {
  type Icon,
  IconChatListApprove,
  IconChatListImail,
  IconChatListNotify,
  IconChatListPayroll,
} from '../../components/icons';

interface NoticeKind {
  Icon: Icon;
  route: 'AfNotify' | 'PayAdvice' | 'Notify' | 'ImailNotify';
  /** Stands in the list of conversations before the first notice, for the kinds that are always listed. */
  intro?: string;
}

/** How each conversation that the services keep with a person is shown. */
export const NOTICE_KINDS: Record<NoticeType, NoticeKind> = {
  'af-notify': {
    Icon: IconChatListApprove,
    route: 'AfNotify',
    intro: '与审批相关的提醒通知都在这里，例如请假审批、费用报销审批等等',
  },
  'pay-advice': {
    Icon: IconChatListPayroll,
    route: 'PayAdvice',
    intro: '有薪酬相关的提醒通知都在这里，例如发薪通知',
  },
  notify: {
    Icon: IconChatListNotify,
    route: 'Notify',
    intro: '企业的各种通知放在这里，例如已加入企业通知、工作提醒通知等',
  },
  'imail-notify': { Icon: IconChatListImail, route: 'ImailNotify' },
};

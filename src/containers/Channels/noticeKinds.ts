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
}

/** How the conversations that the services keep with a person are shown. */
export const NOTICE_KINDS: Record<NoticeType, NoticeKind> = {
  'af-notify': { Icon: IconChatListApprove, route: 'AfNotify' },
  'pay-advice': { Icon: IconChatListPayroll, route: 'PayAdvice' },
  notify: { Icon: IconChatListNotify, route: 'Notify' },
  'imail-notify': { Icon: IconChatListImail, route: 'ImailNotify' },
};

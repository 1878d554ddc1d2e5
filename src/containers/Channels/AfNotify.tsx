import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { AfRequest, TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { ChatEvent, ChatMessage } from '@vorund/korvo-basic-model/lib/records/chat';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { TextButton } from '../../components/TextButton';
import { color, space } from '../../components/theme';
import { isSameId } from '../../helpers/idString';
import { readList } from '../../helpers/read';
import { noteScreen } from '../../navigation/navigation';
import { isAudit, openToApprove, openToRead } from '../../shared/approval/transactions';
import type { Notice } from './NoticeCard';
import { NoticeCardList } from './NoticeCardList';
import { useNotices } from './useNotices';
import { useWaitingApprovals } from './useWaitingApprovals';

/** What others ask the user to approve, and what was decided on. */
export default function AfNotify() {
  const { isLoading, hasFailed, waits, load } = useWaitingApprovals(useNotices('af-notify'));

  function noticeOf({ event }: ChatMessage): Notice {
    const label = '审批通知';
    if (!event?.msgId) return { label, onPress: event ? () => show(event) : undefined };
    const isWaiting = waits(event.msgId);
    if (isWaiting === false) return { label, state: '已审' };
    const action = isAudit(event) ? '审计' : '审批';
    return { label, state: isWaiting && action, isOpen: true, onPress: () => decide(event) };
  }

  return (
    <NoticeCardList
      type="af-notify"
      isLoading={isLoading}
      noticeOf={noticeOf}
      header={
        hasFailed && (
          <View style={styles.failure}>
            <AppText style={styles.text}>未能获知哪些还待审批</AppText>
            <TextButton title="重试" onPress={load} />
          </View>
        )
      }
    />
  );
}

const requestOf = ({ id = '', afRequestId, statusId, transId, approvalModuleId }: ChatEvent): AfRequest => ({
  requestId: afRequestId,
  statusId,
  transId: transId as TransId,
  transKeys: [{ colName: 'id', value: id }],
  approvalModuleId,
});

const decide = (event: ChatEvent) => openToApprove(requestOf(event));

/** What has become of the user's own application, or of one that they take part in. */
async function show(event: ChatEvent) {
  const isStillHere = noteScreen();
  const own = await readList<AfRequest>({ action: basic.afRequestMyList(), busy: '请稍候' });
  if (!own || !isStillHere()) return;
  const isOwn = own.some(({ requestId }) => isSameId(requestId, event.afRequestId));
  openToRead(requestOf(event), isOwn ? 'self-apply' : 'self-approve');
}

const styles = StyleSheet.create({
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space(4),
    backgroundColor: color.surface,
  },
  text: { flex: 1, color: color.red },
});

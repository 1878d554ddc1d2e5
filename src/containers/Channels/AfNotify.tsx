import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { ChatEvent, ChatMessage } from '@vorund/korvo-basic-model/lib/records/chat';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { TextButton } from '../../components/TextButton';
import { color, space } from '../../components/theme';
import { isAudit, openToApprove } from '../../shared/approval/transactions';
import type { Notice } from './NoticeCard';
import { NoticeCardList } from './NoticeCardList';
import { useNotices } from './useNotices';
import { useWaitingApprovals } from './useWaitingApprovals';

/** What others ask the user to approve. */
export default function AfNotify() {
  const { isLoading, hasFailed, waits, load } = useWaitingApprovals(useNotices('af-notify'));

  function noticeOf({ event }: ChatMessage): Notice {
    const label = '审批通知';
    if (!event?.msgId) return { label, isOpen: true };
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

function decide({ id = '', afRequestId, transId, approvalModuleId }: ChatEvent) {
  const transKeys = [{ colName: 'id', value: id }];
  openToApprove({ requestId: afRequestId, transId: transId as TransId, transKeys, approvalModuleId });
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

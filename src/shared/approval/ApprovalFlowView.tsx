import type { AfApprover, AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconCheckFill, IconCloseFill } from '../../components/icons';
import { Divider } from '../../components/Spacers';
import { color, rowHeight, space, type } from '../../components/theme';
import { listOf } from '../../helpers/records';

const MARK = 20;

const DECISIONS: Record<number, { text: string; mark: React.ReactElement }> = {
  2: { text: '批准', mark: <IconCheckFill width={MARK} fill={color.blue} /> },
  3: { text: '驳回', mark: <IconCloseFill width={MARK} fill={color.red} /> },
};

interface Props {
  afRequest?: AfRequest | null;
  title?: string;
}

/** Who has decided on a request, and who is still to. */
export function ApprovalFlowView({ afRequest, title = '审批流程' }: Props) {
  const approvers = listOf(afRequest?.approverList);
  const reviewers = listOf(afRequest?.reviewerList);
  return (
    <>
      <Divider />
      <View style={styles.section}>
        <AppText accessibilityRole="header" style={styles.title}>
          {title}
        </AppText>
        {approvers.map((approver, place) => (
          <Step
            // biome-ignore lint/suspicious/noArrayIndexKey: the flow is read whole, and one person may stand in it twice
            key={place}
            approver={approver}
            isLast={place === approvers.length - 1}
          />
        ))}
      </View>
      {reviewers.length > 0 && (
        <>
          <Divider />
          <View style={styles.section}>
            <AppText style={styles.copies}>
              抄送: {reviewers.map(({ approverPersonName }) => approverPersonName).join(', ')}
            </AppText>
          </View>
        </>
      )}
    </>
  );
}

function Step({ approver, isLast }: { approver: AfApprover; isLast: boolean }) {
  const { approverPersonName, statusId, processTime } = approver;
  const decision = statusId === undefined ? undefined : DECISIONS[statusId];
  return (
    <View style={styles.step}>
      <View style={styles.rail}>
        {decision?.mark ?? <View style={styles.dot} />}
        {!isLast && <View style={styles.connector} />}
      </View>
      <AppText numberOfLines={1} style={styles.name}>
        {approverPersonName}
      </AppText>
      <AppText style={styles.status}>· {decision?.text ?? '待审批'}</AppText>
      <AppText style={styles.time}>{processTime && dayjs(processTime).format('MM-DD HH:mm')}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: space(4), backgroundColor: color.surface },
  title: { paddingVertical: space(3), color: color.label },
  step: { flexDirection: 'row', alignItems: 'center', height: rowHeight, gap: space(2) },
  rail: { width: MARK, height: '100%', alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: color.placeholder },
  connector: {
    position: 'absolute',
    top: rowHeight / 2 + MARK / 2 + 2,
    width: 1,
    height: rowHeight - MARK - 4,
    backgroundColor: color.line,
  },
  name: { flexShrink: 1 },
  status: { flexShrink: 0, color: color.label },
  time: {
    flexShrink: 0,
    marginLeft: 'auto',
    fontSize: type.small,
    color: color.label,
    fontVariant: ['tabular-nums'],
  },
  copies: { paddingVertical: space(4), color: color.label },
});

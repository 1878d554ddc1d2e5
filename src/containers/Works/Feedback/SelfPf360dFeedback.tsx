import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { FeedbackLine, FeedbackMission } from '@vorund/korvo-hr-model/lib/records/feedback';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconLock, IconRight, IconUnlock } from '../../../components/icons';
import { OpensForms } from '../../../components/list/OpensForms';
import { WorkList } from '../../../components/list/WorkList';
import { color, rowHeight, space, type } from '../../../components/theme';
import { readList } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { evaluated, totalText } from './feedbackScores';

const OPEN = 1;
const CLOSED = 2;

/** Nothing while it is being prepared. */
const statusOf = ({ head }: FeedbackMission) => Number(head?.status ?? 0);

/** The colleagues whom the employee is asked to score. */
export default function SelfPf360dFeedback({ navigation }: ScreenProps<'SelfPf360dFeedback'>) {
  async function load() {
    const missions = await readList(hr.pf360dMyListGet());
    return missions?.filter(statusOf).sort((a, b) => statusOf(a) - statusOf(b));
  }

  const open = (mission: FeedbackMission, { id: evaluateLineId, feedbackTime }: FeedbackLine) =>
    statusOf(mission) === OPEN
      ? navigation.navigate('SelfPf360dFeedbackEntry', { mission, evaluateLineId, isAdd: !feedbackTime })
      : navigation.navigate('SelfPf360dFeedbackView', { mission, evaluateLineId });

  return (
    <WorkList
      load={load}
      idOf={({ head }) => head.id}
      renderItem={(mission) => <Mission mission={mission} onPress={(line) => open(mission, line)} />}
    />
  );
}

interface MissionProps {
  mission: FeedbackMission;
  onPress(line: FeedbackLine): void;
}

const Mission = ({ mission, onPress }: MissionProps) => (
  <OpensForms style={styles.mission}>
    <View style={styles.head}>
      <AppText accessibilityRole="header" style={styles.name}>
        {mission.head.name}
      </AppText>
      {statusOf(mission) === OPEN && <Status Icon={IconUnlock} text="开放中" />}
      {statusOf(mission) === CLOSED && <Status Icon={IconLock} text="已关闭" />}
    </View>
    {listOf(mission.lines).map((line) => (
      <Pressable
        key={line.id}
        accessibilityRole="button"
        onPress={() => onPress(line)}
        style={({ pressed }) => [styles.line, pressed && styles.pressed]}
      >
        <AppText numberOfLines={1} style={styles.colleague}>
          {evaluated(mission, line.id).fullName}
        </AppText>
        <AppText style={styles.points}>
          {line.feedbackTime ? `${totalText(Number(line.feedbackPoints ?? 0))}分` : '未打分'}
        </AppText>
        <View style={styles.action}>
          {statusOf(mission) === OPEN ? (
            <AppText style={styles.link}>{line.feedbackTime ? '修改' : '打分'}</AppText>
          ) : (
            <IconRight />
          )}
        </View>
      </Pressable>
    ))}
  </OpensForms>
);

const Status = ({ Icon, text }: { Icon: typeof IconLock; text: string }) => (
  <View style={styles.status}>
    <Icon />
    <AppText style={styles.statusText}>{text}</AppText>
  </View>
);

const styles = StyleSheet.create({
  mission: { marginTop: space(3), backgroundColor: color.surface },
  head: { padding: space(4), gap: space(1) },
  name: { fontSize: type.title },
  status: { flexDirection: 'row', alignItems: 'center', gap: space(1) },
  statusText: { fontSize: type.small, color: color.label },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rowHeight,
    paddingHorizontal: space(4),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  pressed: { backgroundColor: color.ground },
  colleague: { flex: 1 },
  points: { color: color.label, fontVariant: ['tabular-nums'] },
  action: { width: space(14), alignItems: 'flex-end' },
  link: { color: color.blue },
});

import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { BottomBar } from '../../components/BottomBar';
import { IconApproveForward, IconCheck, IconClose } from '../../components/icons';
import { color, radius, rowHeight, space } from '../../components/theme';

interface Props {
  approve(): void;
  deny(): void;
  /** Missing where nobody else can be asked. */
  forward?(): void;
}

/** What an approver can say to a request, within reach of the thumb. */
export const ApproveActionBar = ({ approve, deny, forward }: Props) => (
  <BottomBar isStacked>
    <View style={styles.line}>
      <Decision
        title="同意"
        icon={<IconCheck fill={color.surface} />}
        ground={color.blue}
        ink={color.surface}
        onPress={approve}
      />
      <Decision
        title="驳回"
        icon={<IconClose fill={color.surface} />}
        ground={color.red}
        ink={color.surface}
        onPress={deny}
      />
    </View>
    {forward && (
      <View style={styles.line}>
        <Decision
          title="同意并转审"
          icon={<IconApproveForward />}
          ground={color.ground}
          ink={color.label}
          onPress={forward}
        />
      </View>
    )}
  </BottomBar>
);

interface DecisionProps {
  title: string;
  icon: ReactElement;
  ground: string;
  ink: string;
  onPress(): void;
}

const Decision = ({ title, icon, ground, ink, onPress }: DecisionProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.decision, { backgroundColor: ground, opacity: pressed ? 0.75 : 1 }]}
  >
    {icon}
    <AppText style={{ color: ink, fontWeight: '600' }}>{title}</AppText>
  </Pressable>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: space(2) },
  decision: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space(2),
    height: rowHeight,
    borderRadius: radius,
  },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '../../../components/AppText';
import { HeaderIconButton, HeaderTextButton } from '../../../components/HeaderButtons';
import { IconBack } from '../../../components/icons';
import { color, headerHeight, space, type } from '../../../components/theme';

interface Props {
  title?: string;
  doneButtonVisible?: boolean;
  onPressClose?(): void;
  onPressDone?(): void;
}

/** Stands over a picker in place of the stack's own header. */
export const ModalHeader = ({ title, doneButtonVisible = true, onPressClose, onPressDone }: Props) => (
  <Frame
    title={title}
    left={<HeaderTextButton title="取消" onPress={onPressClose} />}
    right={doneButtonVisible && <HeaderTextButton title="确定" isMain onPress={onPressDone} />}
  />
);

/** The same over what is only looked at. */
export const ViewerHeader = ({ title, onPressClose }: Pick<Props, 'title' | 'onPressClose'>) => (
  <Frame title={title} left={<HeaderTextButton title="关闭" onPress={onPressClose} />} right={null} />
);

interface LevelProps {
  title?: string;
  /** Absent on the topmost level. */
  onPressBack?(): void;
  onPressClose(): void;
  onPressClear?(): void;
}

/** The same over rows on levels, of which the header leads back. */
export const LevelHeader = ({ title, onPressBack, onPressClose, onPressClear }: LevelProps) => (
  <Frame
    title={title}
    left={onPressBack && <HeaderIconButton icon={<IconBack />} label="返回上一级" onPress={onPressBack} />}
    right={
      <>
        {onPressClear && <HeaderTextButton title="清空" onPress={onPressClear} />}
        <HeaderTextButton title="取消" onPress={onPressClose} />
      </>
    }
    rightWidth={onPressClear && 2 * BUTTON_WIDTH}
  />
);

interface FrameProps {
  title?: string;
  left: ReactNode;
  right: ReactNode;
  rightWidth?: number;
}

const BUTTON_WIDTH = 62;

/** The title keeps to the middle of the window while it fits there, and gives way to the buttons. */
function Frame({ title, left, right, rightWidth = BUTTON_WIDTH }: FrameProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.frame, { minHeight: headerHeight + top, paddingTop: top }]}>
      <View style={styles.side}>{left}</View>
      <AppText role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      <View style={[styles.side, styles.right, { minWidth: rightWidth }]}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  side: { flexGrow: 1, flexBasis: 0, flexDirection: 'row', minWidth: BUTTON_WIDTH },
  right: { justifyContent: 'flex-end' },
  title: {
    flexShrink: 1,
    paddingHorizontal: space(1),
    fontSize: type.title,
    fontWeight: '600',
    textAlign: 'center',
  },
});

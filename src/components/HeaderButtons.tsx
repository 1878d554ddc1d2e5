import type { ReactElement } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { IconBack, IconCloseMb } from './icons';
import { TextButton } from './TextButton';
import { space, touch } from './theme';

interface TextProps {
  title?: string;
  /** The screen's main action, in bolder letters. */
  isMain?: boolean;
  onPress?(event: GestureResponderEvent): void;
}

/** A word at the right end of a screen's header. */
export const HeaderTextButton = ({ title = 'Right', isMain, onPress }: TextProps) => (
  <TextButton title={title} onPress={onPress} textStyle={[styles.title, isMain && { fontWeight: '600' }]} />
);

interface IconProps {
  icon: ReactElement;
  /** What the icon means, for who cannot see it. */
  label?: string;
  onPress?(): void;
}

export const HeaderIconButton = ({ icon, label, onPress }: IconProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={() => onPress?.()}
    style={({ pressed }) => [styles.icon, pressed && { opacity: 0.6 }]}
  >
    {icon}
  </Pressable>
);

/** Stands exactly where a screen's own back button would, for a screen that does more than go back. */
export const HeaderBackButton = ({ onPress }: Pick<IconProps, 'onPress'>) => (
  <View style={styles.back}>
    <HeaderIconButton icon={<IconBack />} label="返回" onPress={onPress} />
  </View>
);

/** Leaves an area at once, however deep one is in it. */
export const HeaderCloseButton = ({ onPress }: Pick<IconProps, 'onPress'>) => (
  <HeaderIconButton icon={<IconCloseMb width={22} />} label="关闭" onPress={onPress} />
);

const styles = StyleSheet.create({
  back: { marginLeft: 11 },
  title: { marginHorizontal: space(4) },
  icon: {
    minWidth: touch,
    minHeight: touch,
    paddingHorizontal: 15,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

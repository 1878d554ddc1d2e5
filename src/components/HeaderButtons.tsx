import type { ReactElement } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import { IconBack } from './icons';
import { TextButton } from './TextButton';
import { color, space, touch } from './theme';

interface TextProps {
  title?: string;
  onPress?(event: GestureResponderEvent): void;
}

/** A word at the right end of a screen's header. */
export const HeaderTextButton = ({ title = 'Right', onPress }: TextProps) => (
  <TextButton title={title} onPress={onPress} textStyle={styles.title} />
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
    style={styles.icon}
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

const styles = StyleSheet.create({
  back: { marginLeft: 11 },
  title: { color: color.text, marginHorizontal: space(4) },
  icon: {
    minWidth: touch,
    minHeight: touch,
    paddingHorizontal: 15,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

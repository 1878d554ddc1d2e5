import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderIconButton } from '../../components/HeaderButtons';
import { IconAdd, IconEllipsis } from '../../components/icons';
import { useWhenCurrent } from '../../components/list/OpensForms';
import { useHeader } from '../../navigation/useHeader';
import { useIsOwn } from './useIsOwn';

export type Control = ReactElement<{ onPress?(): void }> | false;

/** Puts a control into the header of a record, though not for people in their own. It leads to forms. */
export function RecordHeader({ children }: { children?: Control }) {
  const isOwn = useIsOwn();
  useHeader({ right: useWhenCurrent(isOwn || !children ? undefined : children) });
  return null;
}

interface Props {
  onPress(): void;
  /** Stands in a heading among rows, in one line with their arrows. */
  isInRow?: boolean;
}

export const MoreButton = ({ onPress, isInRow }: Props) => (
  <View style={isInRow && styles.more}>
    <HeaderIconButton icon={<IconEllipsis width={22} />} label="更多" onPress={onPress} />
  </View>
);

/** Says `what` it adds to those who hear it, and don't see where it stands. */
export const AddButton = ({ onPress, isInRow, what = '' }: Props & { what: string | undefined }) => (
  <View style={isInRow && styles.add}>
    <HeaderIconButton icon={<IconAdd width={22} />} label={`添加${what}`} onPress={onPress} />
  </View>
);

/** Puts the button that adds to a list into the header. */
export const useAddInHeader = (what: string, onPress: () => void) =>
  useHeader({ right: useWhenCurrent(<AddButton what={what} onPress={onPress} />) });

const styles = StyleSheet.create({
  more: { marginRight: -15 },
  // The plus is drawn with room around it.
  add: { marginRight: -20 },
});

import { memo } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Under a scrolling list. Its last row can be scrolled out from behind the phone's own bar. */
export function ListFooter() {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: 20 + bottom }} />;
}

/** Above a group of rows. */
export const Divider = memo(() => <View style={{ height: 12 }} />);

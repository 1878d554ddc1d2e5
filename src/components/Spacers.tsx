import { View } from 'react-native';

/** Under a scrolling list. */
export const ListFooter = () => <View style={{ height: 20 }} />;

/** Above a group of rows. */
export const Divider = () => <View style={{ height: 12 }} />;

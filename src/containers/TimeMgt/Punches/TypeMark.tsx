import { View } from 'react-native';
import { IconCheck } from '../../../components/icons';
import { space } from '../../../components/theme';
import { timeTypeGroup } from './timeTypeGroups';

const SIZE = 20;

/** A check mark for what is as usual, else a disc in the colour of the calendar's dots. */
export function TypeMark({ tmTypeId }: { tmTypeId?: number }) {
  const group = timeTypeGroup(tmTypeId);
  if (!group) return null;
  return (
    <View aria-hidden style={{ width: SIZE, marginRight: space(2), alignItems: 'center' }}>
      {group.ink ? <Disc ink={group.ink} /> : <IconCheck width={SIZE} />}
    </View>
  );
}

const Disc = ({ ink }: { ink: string }) => (
  <View style={{ width: SIZE, height: SIZE, borderRadius: SIZE, backgroundColor: ink }} />
);

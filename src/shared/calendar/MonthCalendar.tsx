import { View } from 'react-native';
import { Later, later } from '../../components/Later';
import { color } from '../../components/theme';
import { today } from '../../helpers/dates';
import type { MonthProps } from './Month';

const month = later(() => import('./Month'));

/** A calendar, whose code is loaded when one is first shown. */
export const MonthCalendar = ({ current = today(), ...props }: MonthProps) => (
  <View style={{ minHeight: 320, backgroundColor: color.surface }}>
    <Later piece={month} props={{ current, ...props }} />
  </View>
);

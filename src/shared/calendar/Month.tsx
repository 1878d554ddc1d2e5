import { type ComponentProps, type ReactNode, useCallback, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
// The package's own entrance would bring its agendas along, and large libraries for them.
import Calendar from 'react-native-calendars/src/calendar';
import { AppText, fontFamily } from '../../components/AppText';
import { IconBack, IconRight } from '../../components/marks';
import { color, space, touch, type } from '../../components/theme';

/** The calendar's own dates, which have no types. */
const XDate = require('xdate');

const MONTHS = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'].map(
  (n) => `${n}月`,
);
const DAYS = [...'日一二三四五六'];
const FIRST_DAY = 1;

XDate.locales.zh = {
  monthNames: MONTHS,
  monthNamesShort: MONTHS,
  dayNames: DAYS.map((day) => `周${day}`),
  dayNamesShort: DAYS,
  today: '今天',
  formatAccessibilityLabel: 'M月d日',
};
XDate.defaultLocale = 'zh';

export type MonthProps = Pick<
  ComponentProps<typeof Calendar>,
  'current' | 'maxDate' | 'markingType' | 'markedDates' | 'onDayPress' | 'onMonthChange' | 'theme' | 'style'
>;

/** One month, on whose days others put marks. */
export default function Month({ current, maxDate = '9998-12-31', theme, onDayPress, ...props }: MonthProps) {
  // With another function all days would be drawn again.
  const newestPress = useRef(onDayPress);
  newestPress.current = onDayPress;
  const press: typeof onDayPress = useCallback((day) => newestPress.current?.(day), []);
  return (
    <Calendar
      // The calendar reads `current` only once.
      key={current?.slice(0, 7)}
      current={current}
      minDate="1970-01-01"
      maxDate={maxDate}
      firstDay={FIRST_DAY}
      hideExtraDays
      theme={theme ? { ...THEME, ...theme } : THEME}
      customHeader={MonthHeader}
      onDayPress={press}
      {...props}
    />
  );
}

interface HeaderProps {
  month: { toString(format: string): string };
  addMonth(count: number): void;
}

/** The calendar's own has buttons without names. */
const MonthHeader = ({ month, addMonth }: HeaderProps) => (
  <>
    <View style={styles.header}>
      <Arrow label="上个月" onPress={() => addMonth(-1)}>
        <IconBack />
      </Arrow>
      <AppText>{month.toString('yyyy 年 MM 月')}</AppText>
      <Arrow label="下个月" onPress={() => addMonth(1)}>
        <IconRight width={24} fill={color.text} />
      </Arrow>
    </View>
    <View style={styles.week}>
      {[...DAYS.slice(FIRST_DAY), ...DAYS.slice(0, FIRST_DAY)].map((day) => (
        <AppText key={day} style={styles.day}>
          {day}
        </AppText>
      ))}
    </View>
  </>
);

/** Made here, as every launch would load a button that the screens use too. */
const Arrow = ({ label, onPress, children }: { label: string; onPress(): void; children: ReactNode }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={({ pressed }) => [styles.arrow, pressed && { opacity: 0.6 }]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  arrow: { width: 54, height: touch, alignItems: 'center', justifyContent: 'center' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space(1),
    paddingTop: space(1),
  },
  week: { flexDirection: 'row', justifyContent: 'space-around', paddingVertical: space(2) },
  day: { width: 32, textAlign: 'center', fontSize: type.small, color: color.label },
});

const THEME = {
  selectedDayBackgroundColor: color.blue,
  todayTextColor: color.blue,
  dayTextColor: color.text,
  textDisabledColor: color.placeholder,
  textDayFontFamily: fontFamily,
  // Weeks stand as far apart as ever, and the days fill the room between them.
  weekVerticalMargin: 1,
  'stylesheet.day.basic': {
    base: { width: touch, height: touch, alignItems: 'center', paddingTop: 6 },
    selected: { borderRadius: touch / 2, backgroundColor: color.blue },
  },
  // Dots keep their colours on the chosen day too, where they stand on white.
  dotStyle: { marginTop: 2, marginBottom: 2 },
  'stylesheet.marking': {
    dots: { flexDirection: 'row', paddingHorizontal: 1, borderRadius: 4, backgroundColor: color.surface },
  },
};

import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Calendar, LocaleConfig } from 'react-native-calendars';
import { IconBack, IconRight } from '../../components/icons';
import { color, touch } from '../../components/theme';
import { today } from '../../helpers/dates';

const MONTHS = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'].map(
  (n) => `${n}月`,
);
const DAYS = [...'日一二三四五六'];

LocaleConfig.locales.zh = {
  monthNames: MONTHS,
  monthNamesShort: MONTHS,
  dayNames: DAYS.map((day) => `周${day}`),
  dayNamesShort: DAYS,
  today: '今天',
  formatAccessibilityLabel: 'M月d日',
};
LocaleConfig.defaultLocale = 'zh';

export type MonthProps = Pick<
  ComponentProps<typeof Calendar>,
  'current' | 'maxDate' | 'markingType' | 'markedDates' | 'onDayPress' | 'onMonthChange' | 'theme' | 'style'
>;

/** One month, on whose days others put marks. */
export default function Month({ current = today(), maxDate = '9998-12-31', theme, ...props }: MonthProps) {
  return (
    <Calendar
      // The calendar reads `current` only once.
      key={current.slice(0, 7)}
      current={current}
      minDate="1970-01-01"
      maxDate={maxDate}
      monthFormat="yyyy 年 MM 月"
      firstDay={1}
      hideExtraDays
      theme={theme ? { ...THEME, ...theme } : THEME}
      renderArrow={(direction) =>
        direction === 'left' ? (
          <View accessibilityLabel="上个月">
            <IconBack />
          </View>
        ) : (
          <View accessibilityLabel="下个月">
            <IconRight width={24} fill={color.text} />
          </View>
        )
      }
      {...props}
    />
  );
}

const THEME = {
  selectedDayBackgroundColor: color.blue,
  todayTextColor: color.blue,
  arrowColor: color.blue,
  dayTextColor: color.text,
  monthTextColor: color.text,
  textSectionTitleColor: color.label,
  textDisabledColor: color.placeholder,
  // Weeks stand as far apart as ever, and the days fill the room between them.
  weekVerticalMargin: 1,
  'stylesheet.day.basic': {
    base: { width: touch, height: touch, alignItems: 'center', paddingTop: 6 },
    selected: { borderRadius: touch / 2, backgroundColor: color.blue },
  },
};

import { useState } from 'react';
import { ScrollView } from 'react-native';
import { AppText } from '../../../components/AppText';
import { space } from '../../../components/theme';
import { MonthCalendar } from '../../../shared/calendar/MonthCalendar';

const vacation = { key: 'vacation', color: 'red', selectedDotColor: 'blue' };
const massage = { key: 'massage', color: 'blue', selectedDotColor: 'blue' };
const workout = { key: 'workout', color: 'green' };

const MARKED = {
  '2020-05-15': { dots: [vacation, massage, workout], selected: true, selectedColor: 'red' },
  '2020-05-16': { dots: [massage, workout], disabled: true },
};

export default function CalendarsExamples() {
  const [content, setContent] = useState('');
  return (
    <ScrollView>
      <MonthCalendar
        markingType="multi-dot"
        markedDates={MARKED}
        onDayPress={(day) => setContent(`onDayPress day ${JSON.stringify(day)}`)}
      />
      <AppText style={{ margin: space(4), fontSize: 15 }}>{content}</AppText>
    </ScrollView>
  );
}

import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SaveButton } from '../../../components/form/SaveButton';
import { TextButton } from '../../../components/TextButton';
import { space } from '../../../components/theme';
import { today } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { MonthCalendar } from '../../../shared/calendar/MonthCalendar';
import { markedDays } from './markedDays';

/** Chooses the day of which the punches are to be seen. */
export default function TimeQueryPunch({ navigation }: ScreenProps<'TimeQueryPunch'>) {
  const [day, setDay] = useState<string>();

  function open() {
    if (!day) return;
    const [year, month, date] = day.split('-').map(Number);
    navigation.navigate('TimeQueryPunchResult', {
      title: `${year}年${month}月${date}日`,
      dateString: day,
    });
  }

  return (
    <ScrollView>
      <MonthCalendar
        current={day ?? today()}
        maxDate={today()}
        markedDates={markedDays([], day)}
        onDayPress={({ dateString }) => setDay(dateString)}
      />
      <SaveButton title="查询" disabled={!day} onPress={open} />
      <View style={{ alignItems: 'center', marginTop: space(2) }}>
        <TextButton
          title="查询原始打卡记录"
          onPress={() => navigation.navigate('UseOnPC', { title: '原始打卡记录' })}
        />
      </View>
    </ScrollView>
  );
}

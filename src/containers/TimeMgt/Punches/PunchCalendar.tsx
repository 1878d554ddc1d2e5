import type { PunchRecord } from '@vorund/korvo-time-model/lib/records/punch';
import { type ReactElement, useState } from 'react';
import { ScrollView } from 'react-native';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { ListFooter } from '../../../components/Spacers';
import { useLatest } from '../../../components/useLatest';
import { today } from '../../../helpers/dates';
import { listOf } from '../../../helpers/records';
import { MonthCalendar } from '../../../shared/calendar/MonthCalendar';
import { markedDays } from './markedDays';

interface Props {
  /** Where the calendar stands: any day of a month. */
  month: string;
  onMonth(firstDay: string): void;
  day?: string;
  onDay(day: string): void;
  /** What is read; nothing until a day is chosen. Another period begins anew. */
  period?: string;
  read(): Promise<PunchRecord[] | undefined>;
  /** Which of them are listed; all when absent. */
  isListed?(punch: PunchRecord): boolean;
  renderPunch(punch: PunchRecord): ReactElement;
}

/** The punches of one employee, marked in a calendar and listed below it. */
export function PunchCalendar(props: Props) {
  const { month, onMonth, day, onDay, period, read, isListed = () => true, renderPunch } = props;
  const [marked, mark] = useState({ period, punches: [] as PunchRecord[] });
  const punches = marked.period === period ? marked.punches : [];
  const latest = useLatest();

  function readAndMark() {
    const reading = read();
    void latest(reading, (answer) => answer && mark({ period, punches: listOf(answer) }));
    return reading;
  }

  return (
    <ScrollView>
      <MonthCalendar
        current={month}
        maxDate={today()}
        markingType="multi-dot"
        markedDates={markedDays(punches, day)}
        onDayPress={({ dateString }) => onDay(dateString)}
        onMonthChange={({ dateString }) => onMonth(dateString)}
      />
      {period ? (
        <Loaded key={period} load={readAndMark}>
          {(loaded) => {
            const shown = loaded.filter(isListed);
            return shown.length ? shown.map(renderPunch) : <EmptyList />;
          }}
        </Loaded>
      ) : (
        <EmptyList text="请选择日期" />
      )}
      <ListFooter />
    </ScrollView>
  );
}

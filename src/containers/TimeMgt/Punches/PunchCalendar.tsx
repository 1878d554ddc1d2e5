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
import { type Asked, readPunches } from './punches';

interface Props extends Pick<Asked, 'enoId' | 'workgroupObjectId'> {
  /** Is chosen when the calendar opens. */
  firstDay?: string;
  /** The days to read, of which another first one begins anew; nothing until a day is chosen. `month` is any day of it. */
  periodOf(month: string, day?: string): Pick<Asked, 'from' | 'to'> | undefined;
  /** Which punches are listed; all when absent. */
  isListed?(punch: PunchRecord, day?: string): boolean;
  renderPunch(punch: PunchRecord, day?: string): ReactElement;
}

/** The punches of one employee, marked in a calendar and listed below it. */
export function PunchCalendar(props: Props) {
  const { firstDay, periodOf, isListed = () => true, renderPunch, ...whose } = props;
  const [month, setMonth] = useState(today);
  const [day, setDay] = useState(firstDay);
  const period = periodOf(month, day);
  const [marked, mark] = useState({ from: period?.from, punches: [] as PunchRecord[] });
  const punches = marked.from === period?.from ? marked.punches : [];
  const latest = useLatest();

  function turnTo(month: string) {
    setMonth(month);
    setDay(undefined);
  }

  function readAndMark(period: Pick<Asked, 'from' | 'to'>) {
    const reading = readPunches({ ...period, ...whose });
    void latest(reading, (answer) => answer && mark({ from: period.from, punches: listOf(answer) }));
    return reading;
  }

  return (
    <ScrollView>
      <MonthCalendar
        current={month}
        maxDate={today()}
        markingType="multi-dot"
        markedDates={markedDays(punches, day)}
        onDayPress={({ dateString }) => setDay(dateString)}
        onMonthChange={({ dateString }) => turnTo(dateString)}
      />
      {period ? (
        <Loaded key={period.from} load={() => readAndMark(period)}>
          {(loaded) => {
            const shown = loaded.filter((punch) => isListed(punch, day));
            return shown.length ? shown.map((punch) => renderPunch(punch, day)) : <EmptyList />;
          }}
        </Loaded>
      ) : (
        <EmptyList text="请选择日期" />
      )}
      <ListFooter />
    </ScrollView>
  );
}

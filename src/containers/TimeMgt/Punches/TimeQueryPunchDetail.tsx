import { useState } from 'react';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { getMonthEnd, getMonthStart, today } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { dayOf, timeOf } from './markedDays';
import { PunchCalendar } from './PunchCalendar';
import { readPunches } from './punches';
import { TypeMark } from './TypeMark';

/** The punches of one employee, month by month. */
export default function TimeQueryPunchDetail({ route }: ScreenProps<'TimeQueryPunchDetail'>) {
  const { enoId } = route.params;
  const [month, setMonth] = useState(today());
  const [day, setDay] = useState<string>();

  function turnTo(month: string) {
    setMonth(month);
    setDay(undefined);
  }

  return (
    <PunchCalendar
      {...{ month, day, period: getMonthStart(month) }}
      onMonth={turnTo}
      onDay={setDay}
      read={() => readPunches({ from: getMonthStart(month), to: getMonthEnd(month), enoId })}
      isListed={(punch) => !day || dayOf(punch) === day}
      renderPunch={(punch) => (
        <FormFieldRow
          key={punch.id}
          icon={<TypeMark tmTypeId={punch.tmTypeId} />}
          title={punch.tmTypeName}
          titleWidth="auto"
          value={timeOf(punch, 'YYYY-MM-DD HH:mm:ss')}
          align="right"
        />
      )}
    />
  );
}

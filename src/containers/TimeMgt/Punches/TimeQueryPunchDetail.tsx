import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { getMonthEnd, getMonthStart } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { dayOf, timeOf } from './markedDays';
import { PunchCalendar } from './PunchCalendar';
import { TypeMark } from './TypeMark';

/** The punches of one employee, month by month. */
export default function TimeQueryPunchDetail({ route }: ScreenProps<'TimeQueryPunchDetail'>) {
  return (
    <PunchCalendar
      enoId={route.params.enoId}
      periodOf={(month) => ({ from: getMonthStart(month), to: getMonthEnd(month) })}
      isListed={(punch, day) => !day || dayOf(punch) === day}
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

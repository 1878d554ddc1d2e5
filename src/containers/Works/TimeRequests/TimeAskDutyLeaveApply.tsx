import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { FormTable } from '../../../components/form/formTable';
import { Divider } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { countWorkDays, daysOf } from './dayCount';
import { lookup } from './LookupRow';
import { dutyLeaveRequest, dutyLengthType, type LeaveFields, withUnit } from './leave';
import { partialDayOptions, partialDaysOf } from './partialDays';
import { type CommonFields, TimeAskForm } from './TimeAskForm';
import {
  attendeeRow,
  dayFrom,
  dayToCome,
  descriptionRow,
  reasonRow,
  TYPE_FIRST,
  typeRow,
} from './timeAskRows';

const DUTY_LEAVES = 5;

interface Fields extends CommonFields, LeaveFields {
  attendeeList: Employee[];
}

export default function TimeAskDutyLeaveApply({ route }: ScreenProps<'TimeAskDutyLeaveApply'>) {
  return (
    <TimeAskForm<Fields>
      askTypeId="DUTY_LEAVE"
      initial={{ attendeeList: [] }}
      table={table}
      request={dutyLeaveRequest}
      people={({ attendeeList }) => attendeeList}
      onSuccess={route.params?.onSuccess}
    />
  );
}

const table = (values: Fields): FormTable<Fields> => {
  const { type, startDate, endDate, leaveDays } = values;
  return [
    typeRow(values, DUTY_LEAVES, '缺勤类型', '必须选择类型'),
    attendeeRow('缺勤人', '至少添加一个缺勤人'),
    reasonRow('DUTY_LEAVE', type?.id),
    descriptionRow(),
    <Divider key="days" />,
    { ...dayToCome(), field: 'startDate', title: '开始日期', required: '请选择日期' },
    {
      ...dayFrom(startDate, '截止日期必须大于起始日期'),
      field: 'endDate',
      title: '截止日期',
      required: '请选择日期',
    },
    { row: 'option', field: 'leaveDays', title: '不足一天的日', options: partialDayOptions(7) },
    {
      ...lookup({
        source: type
          ? daysOf(startDate, endDate, (dateStart, dateEnd) => {
              const partialDays = partialDaysOf(leaveDays);
              const timeLengthType = dutyLengthType(dateStart, dateEnd, partialDays);
              return countWorkDays({ dateStart, dateEnd, timeLengthType, ...partialDays });
            })
          : { missing: TYPE_FIRST },
        of: [type, startDate, endDate, leaveDays],
        show: withUnit(type),
      }),
      field: 'amount',
      title: '缺勤天数',
    },
  ];
};

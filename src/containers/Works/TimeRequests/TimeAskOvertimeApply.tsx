import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { TimeAsk } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { FormTable } from '../../../components/form/formTable';
import { amountFault } from '../../../components/form/numbers';
import { Divider } from '../../../components/Spacers';
import { getDateDuration } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { countOvertimeDays, daysOf } from './dayCount';
import { lookup } from './LookupRow';
import { type PartialDaysChoice, partialDayOptions, partialDaysOf } from './partialDays';
import { type CommonFields, TimeAskForm } from './TimeAskForm';
import { attendeeRow, dayFrom, dayToCome, descriptionRow, reasonRow } from './timeAskRows';

const OVERTIME = 300;

interface Fields extends CommonFields {
  attendeeList: Employee[];
  startDate?: string;
  endDate?: string;
  /** Hours on each working day, as typed. */
  overTime?: string | null;
  leaveDays?: PartialDaysChoice;
  amount?: number;
}

export default function TimeAskOvertimeApply({ route }: ScreenProps<'TimeAskOvertimeApply'>) {
  return (
    <TimeAskForm<Fields>
      askTypeId="OVERTIME"
      initial={{ attendeeList: [] }}
      table={table}
      request={request}
      people={({ attendeeList }) => attendeeList}
      onSuccess={route.params?.onSuccess}
    />
  );
}

/** Whether a day has as many; nothing typed is none. */
const isHours = (text?: string | null) => !text || !amountFault(text, { min: 0, max: 24 });

const table = ({ startDate, endDate, overTime, leaveDays }: Fields): FormTable<Fields> => [
  reasonRow('OVERTIME', OVERTIME),
  descriptionRow(),
  attendeeRow('加班人', '至少添加一个加班人'),
  <Divider key="days" />,
  {
    ...dayToCome(),
    field: 'startDate',
    title: '开始日期',
    required: '请选择时间',
  },
  {
    ...dayFrom(startDate, '截止日期须大于起始日期'),
    field: 'endDate',
    title: '截止日期',
    required: '请选择日期',
  },
  {
    row: 'text',
    field: 'overTime',
    title: '工作日每日加班时长',
    textInputKeyboardType: 'decimal-pad',
    check: (hours) => (isHours(hours) ? undefined : '请输入0到24之间的数字'),
  },
  {
    row: 'option',
    field: 'leaveDays',
    title: '在非工作日加班不满一天的日',
    options: partialDayOptions(8),
  },
  {
    ...lookup({
      source: isHours(overTime)
        ? daysOf(startDate, endDate, (dateStart, dateEnd) =>
            countOvertimeDays({
              dateStart,
              dateEnd,
              workDayHours: overTime || 0,
              ...partialDaysOf(leaveDays),
            }),
          )
        : {},
      of: [startDate, endDate, overTime, leaveDays],
      show: String,
    }),
    field: 'amount',
    title: '加班天数',
  },
];

function request({ startDate, endDate, overTime, leaveDays, amount }: Fields): Partial<TimeAsk> {
  const { partialDaysType, partialDayHours, halfDay } = partialDaysOf(leaveDays);
  return {
    tmTypeId: OVERTIME,
    workDays: Number(amount ?? 0),
    naturalDays: getDateDuration(startDate, endDate),
    submitTime: new Date().toISOString(),
    overtime: {
      dateFrom: startDate,
      dateTo: endDate,
      wkDayHours: overTime || 0,
      offDayPartialType: partialDaysType,
      offDayHours: partialDayHours,
      offDayHalfDay: halfDay,
    },
  };
}

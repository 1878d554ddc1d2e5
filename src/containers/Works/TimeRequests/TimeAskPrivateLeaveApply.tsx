import { FormRow } from '../../../components/form/FormRow';
import { isOn } from '../../../components/form/flags';
import type { FormTable } from '../../../components/form/formTable';
import { RadioGroup } from '../../../components/form/RadioGroup';
import { Divider } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { countWorkDays, daysOf } from './dayCount';
import { lookup, type Source } from './LookupRow';
import {
  EVENT_LEAVE,
  LENGTHS,
  type LeaveLengthKey,
  type PrivateLeaveFields,
  privateLeaveRequest,
  withUnit,
} from './leave';
import { partialDayOptions, partialDaysOf } from './partialDays';
import { type CommonFields, TimeAskForm } from './TimeAskForm';
import { dayFrom, dayToCome, descriptionRow, reasonRow, TYPE_FIRST, typeRow } from './timeAskRows';

const PRIVATE_LEAVES = 4;

/** The leaves that ask for a reason: for illness, and for affairs of one's own. */
const WITH_REASON = [410, 411];

/** What happened on the day that a leave is for. */
const EVENT_DAYS: Record<number, string> = {
  410: '生病日期',
  430: '结婚日期',
  440: '生产日期',
  441: '陪产日期',
  442: '哺乳假日期',
  451: '探亲日期',
};

type Fields = CommonFields & PrivateLeaveFields;

export default function TimeAskPrivateLeaveApply({ route }: ScreenProps<'TimeAskPrivateLeaveApply'>) {
  return (
    <TimeAskForm<Fields>
      askTypeId="PRIVATE_LEAVE"
      initial={{ timeLength: 'day' }}
      table={table}
      request={privateLeaveRequest}
      onSuccess={route.params?.onSuccess}
    />
  );
}

function table(values: Fields): FormTable<Fields> {
  const { type, timeLength, occurDate, startDate, endDate, leaveDays } = values;
  const isForEvent = isOn(type?.eventBased);
  const isLong = !isForEvent && timeLength === 'days';
  return [
    typeRow(values, PRIVATE_LEAVES, '请假类型', '必须选择请假类型'),
    type && WITH_REASON.includes(Number(type.id)) && reasonRow('PRIVATE_LEAVE', type.id),
    descriptionRow(),
    <Divider key="days" />,
    !isForEvent && {
      row: 'own',
      field: 'timeLength',
      title: '请假时长',
      draw: ({ title, value, onChange }) => (
        <FormRow title={title} stacked>
          <RadioGroup
            label={title}
            items={Object.entries(LENGTHS).map(([key, { title }]) => ({ key, title }))}
            value={value}
            onChange={(key) => onChange(key as LeaveLengthKey)}
            style={{ paddingHorizontal: 0 }}
          />
        </FormRow>
      ),
    },
    (!type || isForEvent) && {
      row: 'date',
      field: 'occurDate',
      title: (type && EVENT_DAYS[type.id]) ?? '发生日期',
    },
    {
      ...dayToCome(),
      field: 'startDate',
      title: isLong ? '开始日期' : '请假日期',
      required: isLong ? '请填写开始日期' : '请填写请假日期',
    },
    isLong && {
      ...dayFrom(startDate, '截止日期须大于起始日期'),
      field: 'endDate',
      title: '截止日期',
      required: '请填写截止日期',
    },
    isLong && { row: 'option', field: 'leaveDays', title: '不足一天的日', options: partialDayOptions(7) },
    {
      ...lookup({
        source: daysFor(values),
        of: [type, timeLength, occurDate, startDate, endDate, leaveDays],
        show: withUnit(type),
      }),
      field: 'amount',
      title: '请假天数',
    },
  ];
}

function daysFor({ type, timeLength = 'day', startDate, endDate, leaveDays }: Fields): Source<number> {
  if (!type) return { missing: TYPE_FIRST };
  if (isOn(type.eventBased)) return { value: EVENT_LEAVE.days };
  const { timeLengthType, days } = LENGTHS[timeLength];
  if (days) return { value: days };
  return daysOf(startDate, endDate, (dateStart, dateEnd) =>
    countWorkDays({ dateStart, dateEnd, timeLengthType, ...partialDaysOf(leaveDays) }),
  );
}

import type { TimeAsk } from '@vorund/korvo-time-model/lib/records/timeAsk';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { Divider } from '../../../components/Spacers';
import { showFailure } from '../../../components/toast';
import { getDateDuration } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { daysToWork, type ExchangedDays, exchangeFault } from './exchanges';
import { type CommonFields, TimeAskForm } from './TimeAskForm';
import { dayFrom, dayToCome, descriptionRow, reasonRow } from './timeAskRows';

const OFF_EXCHANGE = 140;

const DISORDER = '截止日期须大于起始日期';

type Fields = CommonFields & Partial<ExchangedDays>;

export default function TimeAskOffExchangeApply({ route }: ScreenProps<'TimeAskOffExchangeApply'>) {
  return (
    <TimeAskForm<Fields>
      askTypeId="OFF_EX"
      table={table}
      request={request}
      onSuccess={route.params?.onSuccess}
    />
  );
}

function table(values: Fields): FormTable<Fields> {
  const { startWorkDate, startRestDate } = values;
  const days = daysToWork(values);
  return [
    reasonRow('OFF_EX', OFF_EXCHANGE),
    descriptionRow(),
    <Divider key="days" />,
    <HeadingRow key="work" title="调休后的工作日期:" />,
    { ...dayToCome(), field: 'startWorkDate', title: '开始日期', required: '请选择日期' },
    {
      ...dayFrom(startWorkDate, DISORDER),
      field: 'endWorkDate',
      title: '截止日期',
      required: '请选择日期',
    },
    <HeadingRow key="rest" title="调休后的休息日期:" />,
    { ...dayToCome(), field: 'startRestDate', title: '开始日期', required: '请选择时间' },
    {
      ...dayFrom(startRestDate, DISORDER),
      field: 'endRestDate',
      title: '截止日期',
      required: '请选择日期',
    },
    <FormFieldRow
      key="amount"
      title="调休天数"
      value={days === null ? '输入错误' : days}
      placeholder="无需输入"
    />,
  ];
}

function request(values: Fields): Partial<TimeAsk> | undefined {
  const days = values as ExchangedDays;
  const fault = exchangeFault(days);
  if (fault) return void showFailure(fault);
  return {
    askTypeName: '调休申请',
    tmTypeId: OFF_EXCHANGE,
    workDays: daysToWork(days),
    naturalDays: getDateDuration(days.startWorkDate, days.endWorkDate),
    submitTime: new Date().toISOString(),
    offExchange: {
      workDateFrom: midnight(days.startWorkDate),
      workDateEnd: midnight(days.endWorkDate),
      offDateFrom: midnight(days.startRestDate),
      offDateEnd: midnight(days.endRestDate),
    },
  };
}

const midnight = (date: string) => `${date}T00:00:00.000Z`;

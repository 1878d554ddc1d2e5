import type { Shift } from '@vorund/korvo-time-model/lib/records/shift';
import type { TimeAsk } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { FormTable } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { Divider } from '../../../components/Spacers';
import { whileBusy } from '../../../components/toast';
import { listOf } from '../../../helpers/records';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { type OfferedShift, shiftsOffered } from './exchanges';
import { lookup } from './LookupRow';
import { type CommonFields, TimeAskForm } from './TimeAskForm';
import { dayToCome, descriptionRow, reasonRow } from './timeAskRows';
import { usePrepared } from './usePrepared';
import { readShift, readWorkGroup } from './workGroup';

const SHIFT_EXCHANGE = 150;

interface Fields extends CommonFields {
  originalDate?: string;
  /** The shift of that day; null when it has none. */
  fromShift?: Shift | null;
  changedDate?: string;
  toShift?: OfferedShift;
}

export default function TimeAskShiftExchangeApply({
  navigation,
  route,
}: ScreenProps<'TimeAskShiftExchangeApply'>) {
  const getWorkGroup = usePrepared(readWorkGroup);

  async function readShiftOf(date: string) {
    const shift = await readShift(await getWorkGroup(), date);
    return shift === undefined ? undefined : { data: shift };
  }

  async function chooseShift(value?: OfferedShift) {
    const workGroup = await whileBusy('请稍候', getWorkGroup);
    if (workGroup === undefined || !navigation.isFocused()) return value;
    const dataSource = shiftsOffered(workGroup);
    return pick('TypeSelectModal', { title: '选择班次', dataSource, showKey: 'shiftName', value });
  }

  const table = ({ originalDate }: Fields): FormTable<Fields> => [
    reasonRow('SHIFT_EX', SHIFT_EXCHANGE),
    descriptionRow(),
    <Divider key="from" />,
    <HeadingRow key="old" title="原班次:" />,
    { ...dayToCome(), field: 'originalDate', title: '日期', required: '请选择时间' },
    {
      ...lookup({
        source: originalDate ? { ask: () => readShiftOf(originalDate) } : {},
        of: [originalDate],
        show: (shift) => shift?.name ?? '',
      }),
      field: 'fromShift',
      title: '班次',
    },
    <HeadingRow key="new" title="换为班次:" />,
    { ...dayToCome(), field: 'changedDate', title: '日期', required: '请填写时间' },
    {
      row: 'choice',
      field: 'toShift',
      title: '班次',
      required: '必须选择班次',
      showKey: 'shiftName',
      pick: chooseShift,
    },
  ];

  return (
    <TimeAskForm<Fields>
      askTypeId="SHIFT_EX"
      table={table}
      request={request}
      onSuccess={route.params?.onSuccess}
    />
  );
}

const request = ({ originalDate, fromShift, changedDate, toShift }: Fields): Partial<TimeAsk> => ({
  askTypeName: '调班申请',
  tmTypeId: SHIFT_EXCHANGE,
  shiftExchange: {
    scheduleObjectId: toShift?.scheduleObjectId ?? null,
    fromDate: originalDate,
    fromShiftObjectId: listOf(fromShift?.punchs)[0]?.shiftId ?? null,
    fromShiftObjectName: fromShift?.name ?? null,
    toDate: changedDate,
    toShiftObjectId: toShift?.shiftId ?? null,
    toShiftObjectName: toShift?.shiftName ?? null,
  },
});

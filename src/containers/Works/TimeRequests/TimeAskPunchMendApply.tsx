import dayjs from 'dayjs';
import type { FormTable } from '../../../components/form/formTable';
import { TimeSelectRow } from '../../../components/form/TimeSelectRow';
import { whileBusy } from '../../../components/toast';
import { today } from '../../../helpers/dates';
import { listOf } from '../../../helpers/records';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { type OfferedPunch, PunchTypeRow } from './PunchTypeRow';
import { type CommonFields, TimeAskForm } from './TimeAskForm';
import { descriptionRow, reasonRow } from './timeAskRows';
import { usePrepared } from './usePrepared';
import { readShift, readWorkGroup } from './workGroup';

const WEEK = 7;

interface Fields extends CommonFields {
  mendDate?: string;
  /** The time of the punch: "08:30". */
  punchDate?: string;
  punchType?: OfferedPunch;
}

export default function TimeAskPunchMendApply({ navigation, route }: ScreenProps<'TimeAskPunchMendApply'>) {
  const { onDone, onSuccess } = route.params ?? {};
  const getWorkGroup = usePrepared(readWorkGroup);

  useHeader({
    back() {
      onDone?.('punch');
      navigation.goBack();
    },
  });

  /** A day off has no punches. Who has worked then chooses from those of the last working day. */
  async function readShiftWithPunches(date: string) {
    const workGroup = await getWorkGroup();
    for (let days = 0; days < WEEK; days++) {
      const shift = await readShift(workGroup, dayjs(date).subtract(days, 'day').format('YYYY-MM-DD'));
      if (shift === undefined || shift?.punchs?.length) return shift;
    }
    return null;
  }

  async function readPunches(date: string): Promise<OfferedPunch[] | undefined> {
    const shift = await readShiftWithPunches(date);
    if (shift === undefined) return;
    return listOf(shift?.punchs).map((punch) => ({
      ...punch,
      name: [punch.punchTime, punch.punchTypeName].filter(Boolean).join(' '),
      shiftRecId: shift?.objectId || punch.id,
    }));
  }

  async function choosePunch(date: string, value?: OfferedPunch) {
    const dataSource = await whileBusy('请稍候', () => readPunches(date));
    if (!dataSource || !navigation.isFocused()) return value;
    return pick('TypeSelectModal', { title: '选择打卡类型', dataSource, value });
  }

  const table = ({ mendDate = today() }: Fields): FormTable<Fields> => [
    {
      row: 'date',
      field: 'mendDate',
      title: '打卡日期',
      required: '请选择时间',
      maxDate: today(),
    },
    {
      row: 'own',
      field: 'punchDate',
      title: '打卡时间',
      required: '请填写时间',
      draw: (bound) => <TimeSelectRow {...bound} />,
    },
    {
      row: 'own',
      field: 'punchType',
      title: '打卡类型',
      required: '必须选择打卡类型',
      draw: (bound) => (
        <PunchTypeRow
          {...bound}
          day={mendDate}
          read={readPunches}
          choose={() => choosePunch(mendDate, bound.value)}
        />
      ),
    },
    reasonRow('REPORT_MEND', null, '补卡原因'),
    descriptionRow('原因描述'),
  ];

  return (
    <TimeAskForm<Fields> askTypeId="REPORT_MEND" table={table} request={request} onSuccess={onSuccess} />
  );
}

const request = ({ mendDate, punchDate, punchType }: Fields) => ({
  reportMend: {
    punchTypeId: punchType?.id,
    punchTime: dayjs(`${mendDate} ${punchDate}`).toISOString(),
    shiftRecId: punchType?.shiftRecId,
  },
});

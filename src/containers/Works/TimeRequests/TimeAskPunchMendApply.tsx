import type { ShiftPunch } from '@vorund/korvo-time-model/lib/records/shift';
import type { Id } from '@vorund/korvo-util';
import dayjs from 'dayjs';
import type { FormTable } from '../../../components/form/formTable';
import { TimeSelectRow } from '../../../components/form/TimeSelectRow';
import { whileBusy } from '../../../components/toast';
import { today } from '../../../helpers/dates';
import { listOf } from '../../../helpers/records';
import { usePrepared } from '../../../helpers/usePrepared';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { type CommonFields, TimeAskForm } from './TimeAskForm';
import { descriptionRow, reasonRow } from './timeAskRows';
import { readShift, readWorkGroup } from './workGroup';

const WEEK = 7;

/** A punch of a shift, which it names. */
interface OfferedPunch extends ShiftPunch {
  /** "09:00 上班": a shift may have several punches of one kind. */
  name: string;
  shiftRecId?: Id;
}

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

  async function choosePunch(date: string, value?: OfferedPunch) {
    const shift = await whileBusy('请稍候', () => readShiftWithPunches(date));
    if (shift === undefined || !navigation.isFocused()) return value;
    const dataSource = listOf(shift?.punchs).map((punch) => ({
      ...punch,
      name: [punch.punchTime, punch.punchTypeName].filter(Boolean).join(' '),
      shiftRecId: shift?.objectId || punch.id,
    }));
    return pick('TypeSelectModal', { title: '选择打卡类型', dataSource, value });
  }

  const table = ({ mendDate = today(), punchType }: Fields): FormTable<Fields> => [
    {
      row: 'date',
      field: 'mendDate',
      title: '打卡日期',
      required: '请选择时间',
      maxDate: today(),
      // Another day may have another shift, with punches of its own.
      changes: (chosen) => ({
        mendDate: chosen,
        punchType: chosen === mendDate ? punchType : undefined,
      }),
    },
    {
      row: 'own',
      field: 'punchDate',
      title: '打卡时间',
      required: '请填写时间',
      draw: (bound) => <TimeSelectRow {...bound} />,
    },
    {
      row: 'choice',
      field: 'punchType',
      title: '打卡类型',
      required: '必须选择打卡类型',
      pick: (value) => choosePunch(mendDate, value),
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

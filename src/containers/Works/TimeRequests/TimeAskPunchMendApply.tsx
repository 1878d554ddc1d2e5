import type { ShiftPunch } from '@vorund/korvo-time-model/lib/records/shift';
import type { Id } from '@vorund/korvo-util';
import dayjs from 'dayjs';
import type { FormTable } from '../../../components/form/formTable';
import { TimeSelectRow } from '../../../components/form/TimeSelectRow';
import { whileBusy } from '../../../components/toast';
import { today } from '../../../helpers/dates';
import { usePrepared } from '../../../helpers/usePrepared';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { type CommonFields, TimeAskForm } from './TimeAskForm';
import { descriptionRow, reasonRow } from './timeAskRows';
import { readShift, readWorkGroup } from './workGroup';

/** A punch of a shift, which it names. */
interface OfferedPunch extends ShiftPunch {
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

  async function choosePunch(date: string, value?: OfferedPunch) {
    const shift = await whileBusy('请稍候', async () => readShift(await getWorkGroup(), date));
    if (shift === undefined || !navigation.isFocused()) return value;
    const punchs = shift?.punchs ?? [];
    return pick('TypeSelectModal', {
      title: '选择打卡类型',
      dataSource: punchs.map((punch) => ({ ...punch, shiftRecId: shift?.objectId || punch.id })),
      showKey: 'punchTypeName',
      value,
    });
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
      showKey: 'punchTypeName',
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

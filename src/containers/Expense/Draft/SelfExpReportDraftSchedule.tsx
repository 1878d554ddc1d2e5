import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { TravelSchedule } from '@vorund/korvo-exp-model/lib/records/schedule';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useState } from 'react';
import { v4 as uuid } from 'uuid';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { useUser } from '../../../helpers/session';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { type CompanionField, companionsRow } from '../../../shared/travel/companionsRow';
import { completeScheduleLines } from '../../../shared/travel/scheduleLines';
import { type ScheduleFields, travelScheduleRows } from '../../../shared/travel/travelScheduleRows';
import { audit, UPDATE } from '../audit';
import { updateDraft } from './draftChanges';

interface Fields extends CompanionField, ScheduleFields {}

const fieldsOf = (schedule?: TravelSchedule | null): Fields => ({
  attendeeList: (schedule?.attendees ?? []).map(
    ({ attendeeId, attendeeName }) => ({ pid: attendeeId, fullname: attendeeName }) as Employee,
  ),
  scheduleLines: (schedule?.lines ?? []).map((line) => ({
    ...line,
    _uid: line._uid ?? (line.id == null ? uuid() : String(line.id)),
  })),
});

/** Where the trip went whose expenses the open draft tells of. */
export default function SelfExpReportDraftSchedule({ route }: ScreenProps<'SelfExpReportDraftSchedule'>) {
  const { schedule } = route.params;
  const { session } = useUser();
  const [initial] = useState(() => fieldsOf(schedule));
  const form = useRecordForm<Fields>(
    initial,
    ({ scheduleLines }) => [
      companionsRow('同行人', session?.pid),
      ...travelScheduleRows(scheduleLines, session?.company, { mayBeEmpty: true }),
    ],
    { isQuiet: true },
  );

  const { saveAndLeave } = useFormLeave(form, (values) =>
    updateDraft({
      action: exp.expReportDraftScheduleUpdate({
        schedule: {
          head: schedule?.head,
          attendees: values.attendeeList.map(({ pid, fullname }) => ({
            attendeeId: pid,
            attendeeName: fullname,
          })),
          lines: completeScheduleLines(values.scheduleLines, session?.company),
        },
      }),
      audit: audit(UPDATE, '报销单草稿行程单更新'),
      busy: '正在保存...',
      done: '保存成功',
    }),
  );

  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });
  return <RecordForm form={form} />;
}

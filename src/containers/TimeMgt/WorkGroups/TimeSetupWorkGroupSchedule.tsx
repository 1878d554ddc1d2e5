import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import { getDate } from '../../../helpers/dates';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { ChoiceList } from './ChoiceList';

/** The roster that a work group follows. */
export default function TimeSetupWorkGroupSchedule({ route }: ScreenProps<'TimeSetupWorkGroupSchedule'>) {
  const { value, onDone } = route.params;

  async function readSchedules() {
    const schedules = await readList(time.timeScheduleListGet({}), {
      kept: ({ timeSchedule }) => timeSchedule.timeScheduleList,
    });
    return schedules?.map((schedule) => ({
      id: schedule.id,
      title: schedule.name,
      note: `排班天数:${schedule.cycleDays ?? ''}\n初始日期:${getDate(schedule.dateFrom) ?? ''}`,
      editOnPC: '排班表',
      choice: schedule,
    }));
  }

  return <ChoiceList load={readSchedules} chosenId={value?.id} onDone={onDone} />;
}

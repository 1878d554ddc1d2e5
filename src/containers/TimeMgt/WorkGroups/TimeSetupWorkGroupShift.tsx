import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { ShiftPunch } from '@vorund/korvo-time-model/lib/records/shift';
import { readList } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { ChoiceList } from './ChoiceList';

const write = ({ punchTime, punchTypeName }: ShiftPunch) => (punchTime ?? '') + (punchTypeName ?? '');

/** "09:00上班 - 18:00下班" */
function hoursOf(punches?: ShiftPunch[] | null) {
  const [first, ...others] = listOf(punches).map(write);
  return first && `${first} - ${others.join('')}`;
}

/** The hours that a work group keeps. */
export default function TimeSetupWorkGroupShift({ route }: ScreenProps<'TimeSetupWorkGroupShift'>) {
  const { value, onDone } = route.params;

  async function readShifts() {
    const shifts = await readList(time.timeShiftListGet({}), {
      kept: ({ timeShift }) => timeShift.timeShiftList,
    });
    return shifts?.map((shift) => ({
      id: shift.id,
      title: shift.name,
      note: hoursOf(shift.punchs),
      editOnPC: '班次',
      choice: shift,
    }));
  }

  return <ChoiceList load={readShifts} chosenId={value?.id} onDone={onDone} />;
}

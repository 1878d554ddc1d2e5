import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { Shift } from '@vorund/korvo-time-model/lib/records/shift';
import type { WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import { read } from '../../../helpers/read';

/** The employee's own; null for who is in none, and nothing when the reading fails. */
export async function readWorkGroup(): Promise<WorkGroup | null | undefined> {
  const answer = await read<WorkGroup | null>({
    action: time.myTimeAskWorkGroupGet({}),
    audit: { methodName: '获取雇佣号上班组', content: '手机端：获取我的上班组' },
  });
  return answer && (answer.data ?? null);
}

/** The shift by which a group works on a day; null without a group or a shift, and nothing when the reading fails. */
export async function readShift(workgroup: WorkGroup | null | undefined, date: string) {
  if (!workgroup) return workgroup;
  const answer = await read<Shift | null>({
    action: time.myTimeAskShiftGet({ workgroup, date }),
    audit: { methodName: '获取班次', content: '手机端：获取我的班次' },
  });
  return answer && (answer.data ?? null);
}

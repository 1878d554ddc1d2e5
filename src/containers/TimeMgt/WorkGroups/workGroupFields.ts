import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Schedule, Shift } from '@vorund/korvo-time-model/lib/records/shift';
import type {
  GraceTimes,
  GroupMember,
  PunchPlace,
  WorkGroup,
} from '@vorund/korvo-time-model/lib/records/workGroup';
import { type ChosenRow, choiceOf } from '../../../components/form/choices';
import { ontoNewest } from '../../../helpers/ontoNewest';
import { listOf } from '../../../helpers/records';
import { optionOf } from './options';

/** What a form of a work group holds. */
export interface WorkGroupFields {
  name: string;
  reportType: ChosenRow | null;
  workMode: ChosenRow | null;
  shift: Shift | null;
  schedule: Schedule | null;
  enoObjects: Employee[];
  enoExcObjects: Employee[];
  reportTo: Employee[];
  locObjects: PunchPlace[];
  attendProgram?: GraceTimes | null;
  tcdTypeId: ChosenRow | null;
  calendar: ChosenRow | null;
}

/** Members punch; the others only report what is not as usual. */
export const punches = ({ reportType }: Partial<WorkGroupFields>) => reportType?.id !== '2';

/** Works by a shift, and not by a schedule. */
export const hasShift = (values: Partial<WorkGroupFields>) => punches(values) && values.workMode?.id === '1';

const employeeOf = ({ objectId, objectName }: GroupMember): Employee => ({
  primaryEnoId: objectId,
  fullname: objectName,
});

const memberOf = ({ primaryEnoId, fullname }: Employee): GroupMember => ({
  objectId: primaryEnoId,
  objectName: fullname,
  objectTypeId: 'eno',
});

function reportToOf({ reportToUserIdList, reportToName }: WorkGroup): Employee[] {
  if (!reportToUserIdList) return [];
  const names = (reportToName ?? '').split(',');
  return reportToUserIdList.split(',').map((userId, place) => ({ userId, fullname: names[place] }));
}

export const fieldsOf = (group: WorkGroup): WorkGroupFields => ({
  name: group.name ?? '',
  reportType: optionOf('REPORTTYPE', group.reportType),
  workMode: optionOf('WORK', group.workMode),
  shift: group.shift ?? null,
  schedule: group.schedule ?? null,
  enoObjects: listOf(group.enoObjects).map(employeeOf),
  enoExcObjects: listOf(group.enoExcObjects).map(employeeOf),
  reportTo: reportToOf(group),
  locObjects: listOf(group.locObjects),
  attendProgram: group.attendProgram,
  tcdTypeId: optionOf('TCP', group.tcdTypeId),
  calendar: choiceOf(group, 'holidayCalendar'),
});

/** People and places. */
const idOf = ({ primaryEnoId, userId, id }: Employee & PunchPlace) => primaryEnoId ?? userId ?? id;

/** The changes of the form's rows, done to the newest state of the group, with its shift or schedule. */
export function fieldsOntoNewest(
  newest: WorkGroupFields,
  opened: WorkGroupFields,
  edited: Partial<WorkGroupFields>,
): Partial<WorkGroupFields> {
  const merged = ontoNewest(newest, opened, { ...opened, ...edited }, idOf);
  const { shift, schedule, ...others } = edited;
  const shown = [...Object.keys(others), hasShift(merged) ? 'shift' : 'schedule'];
  return Object.fromEntries(shown.map((field) => [field, merged[field as keyof WorkGroupFields]]));
}

/** The group as it was read, with what its form has: what has no row there is left out. */
export function changedGroup(group: WorkGroup, values: Partial<WorkGroupFields>): WorkGroup {
  const { reportTo = [] } = values;
  return {
    ...group,
    name: values.name,
    reportType: optionOf('REPORTTYPE', group.reportType)?.id ?? undefined,
    workMode: values.workMode?.id ?? undefined,
    shiftId: values.shift?.objectId,
    scheduleId: values.schedule?.objectId,
    enoObjects: values.enoObjects?.map(memberOf),
    enoExcObjects: values.enoExcObjects?.map(memberOf),
    reportToUserIdList: reportTo.map(({ userId }) => userId).join(','),
    reportToName: reportTo.map(({ fullname }) => fullname).join(','),
    locObjects: values.locObjects,
    attendProgram: values.attendProgram,
    tcdTypeId: values.tcdTypeId?.id ?? undefined,
    holidayCalendarId: values.calendar?.id ?? undefined,
    dateFrom: null,
  };
}

export function newGroup(values: Partial<WorkGroupFields>): WorkGroup {
  const head = { name: values.name, reportType: values.reportType?.id ?? undefined };
  if (!punches(values)) return head;
  return {
    ...head,
    workMode: values.workMode?.id ?? undefined,
    tcdTypeId: values.tcdTypeId ? Number(values.tcdTypeId.id) : null,
    locObjects: values.locObjects,
    shiftId: values.shift?.objectId ?? null,
    scheduleId: values.schedule?.objectId ?? null,
    enoObjects: values.enoObjects?.map(memberOf),
    enoExcObjects: values.enoExcObjects?.map(memberOf),
  };
}

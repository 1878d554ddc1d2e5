import type { GroupMember, WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import type { basicApi, timeApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { Company } from '../world/company';
import { SHIFTS } from '../world/workGroup';
import { CALENDARS, SCHEDULES, wifisOf, workGroupsOf } from '../world/workGroups';

const joined = ({ shiftId, scheduleId, ...group }: WorkGroup): WorkGroup => ({
  ...group,
  workMode: group.workMode === undefined ? undefined : Number(group.workMode),
  shift: SHIFTS.find(({ objectId }) => objectId === shiftId),
  schedule: SCHEDULES.find(({ objectId }) => objectId === scheduleId),
  holidayCalendarName: CALENDARS.find(({ id }) => id === group.holidayCalendarId)?.name,
});

function refuseIncomplete({ name, reportType, shiftId, scheduleId }: WorkGroup) {
  if (!name?.trim()) throw new Refusal('请填写上班组名');
  if (String(reportType) === '1' && !shiftId && !scheduleId) throw new Refusal('请选择班次或排班表');
}

function placeOf(company: Company, isMeant: (group: WorkGroup) => boolean) {
  const place = workGroupsOf(company).findIndex(isMeant);
  if (place < 0) throw new Refusal('上班组不存在或已被删除');
  return place;
}

/** Work groups, and what they choose from. */
export const timeGroups = play<typeof timeApi>({
  timeWorkGroupListGet: ({ workMode }, { company }) =>
    workGroupsOf(company)
      .map(joined)
      .filter((group) => !workMode || group.workMode === Number(workMode))
      .map(({ enoObjects, enoExcObjects, ...group }) => group),
  timeWorkGroupDetailGet({ workGroupRecId }, { company }) {
    const names = new Map(company.employees.map(({ enoId, fullname }) => [enoId, fullname]));
    const named = (people?: GroupMember[] | null) =>
      people?.map((one) => ({ ...one, objectName: names.get(String(one.objectId)) ?? one.objectName }));
    const { enoObjects, enoExcObjects, ...group } =
      workGroupsOf(company)[placeOf(company, ({ id }) => id === String(workGroupRecId))];
    return joined({ ...group, enoObjects: named(enoObjects), enoExcObjects: named(enoExcObjects) });
  },
  timeWorkGroupAdd({ workGroup }, { company }) {
    refuseIncomplete(workGroup);
    workGroupsOf(company).push({ ...workGroup, id: company.newId(), objectId: company.newId() });
  },
  timeWorkGroupSave({ workGroup }, { company }) {
    refuseIncomplete(workGroup);
    workGroupsOf(company)[placeOf(company, ({ id }) => id === workGroup.id)] = workGroup;
  },
  timeWorkGroupDelete: ({ workGroupObjectId }, { company }) =>
    void workGroupsOf(company).splice(
      placeOf(company, ({ objectId }) => objectId === workGroupObjectId),
      1,
    ),
  timeShiftListGet: () => SHIFTS,
  timeScheduleListGet: () => SCHEDULES,
  timeCalendarListGet: () => CALENDARS,
});

export const workplaceNetworks = play<typeof basicApi>({
  sysLocationWifiListGet: ({ locId }) => wifisOf({ id: String(locId) }),
});

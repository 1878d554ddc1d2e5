import type { WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import { expect, test } from 'vitest';
import { changedTimes, gracesOf } from '../grace';
import { changedGroup, fieldsOf, fieldsOntoNewest, newGroup } from '../workGroupFields';

/** As it travels. */
const sent = (group: WorkGroup) => JSON.parse(JSON.stringify(group));

const GROUP: WorkGroup = {
  id: '1',
  objectId: '10',
  name: '早班组',
  reportType: 1,
  workMode: 1,
  shift: { id: '21', objectId: '20', name: '早班' },
  reportToUserIdList: '5,6',
  reportToName: '王敏,李伟',
  // Only the desktop client offers it.
  tcdTypeId: 3,
  enoObjects: [{ objectId: '7', objectName: '张静', objectTypeId: 'eno' }],
  tcdRestrict: { radiusRestrict: 1 },
};

test('what a form does not touch is saved as it was read', () => {
  const fields = fieldsOf(GROUP);
  const { schedule, calendar, ...shown } = fields;
  expect(fields.reportTo).toEqual([
    { userId: '5', fullname: '王敏' },
    { userId: '6', fullname: '李伟' },
  ]);
  expect(sent(changedGroup(GROUP, shown))).toEqual({
    ...GROUP,
    reportType: '1',
    workMode: '1',
    shiftId: '20',
    tcdTypeId: '3',
    enoExcObjects: [],
    locObjects: [],
    dateFrom: null,
  });
  expect(changedGroup(GROUP, { ...shown, reportTo: [] })).toMatchObject({
    reportToUserIdList: '',
    reportToName: '',
  });
});

test('what a colleague has changed meanwhile is not taken back', () => {
  const person = (id: string) => ({ objectId: id, objectName: '王敏', objectTypeId: 'eno' as const });
  const members = (ids: string) => ({ ...GROUP, enoObjects: ids.split('').map(person) });
  const opened = fieldsOf(members('123'));
  const newest = fieldsOf({ ...members('1235'), name: '晚班组', workMode: 2, schedule: { objectId: '30' } });
  const { enoObjects } = fieldsOf(members('2745'));
  const { schedule, ...shown } = opened;
  const merged = changedGroup(GROUP, fieldsOntoNewest(newest, opened, { ...shown, enoObjects }));
  expect(merged.enoObjects?.map(({ objectId }) => objectId)).toEqual(['2', '7', '4', '5']);
  expect(sent(merged)).toMatchObject({ name: '晚班组', workMode: '2', scheduleId: '30' });
  expect(sent(merged)).not.toHaveProperty('shiftId');
  // Nobody has: then all is sent as it stands in the form.
  expect(fieldsOntoNewest(opened, opened, { ...shown, enoObjects })).toEqual({ ...shown, enoObjects });
});

test('a group that only reports exceptions is saved without what belongs to punching', () => {
  const group = { ...GROUP, reportType: 2 };
  const { name, schedule, enoObjects, enoExcObjects, reportTo } = fieldsOf(group);
  const saved = sent(changedGroup(group, { name, schedule, enoObjects, enoExcObjects, reportTo }));
  for (const field of [
    'workMode',
    'locObjects',
    'attendProgram',
    'tcdTypeId',
    'holidayCalendarId',
    'shiftId',
  ]) {
    expect(saved).not.toHaveProperty(field);
  }
  expect(sent(newGroup({ ...fieldsOf({ reportType: 2 }), name: '高管' }))).toEqual({
    name: '高管',
    reportType: '2',
  });
});

test('a new group says what was not chosen', () => {
  const { workMode, ...fields } = fieldsOf({ reportType: 1 });
  expect(sent(newGroup({ ...fields, name: '早班组' }))).toEqual({
    name: '早班组',
    reportType: '1',
    tcdTypeId: null,
    shiftId: null,
    scheduleId: null,
    locObjects: [],
    enoObjects: [],
    enoExcObjects: [],
  });
});

test('minutes count only where something is forgiven, and are kept elsewhere', () => {
  const times = { tardyTrack: 1, tardyGrace: 0, earlyOutTrack: 1, earlyOutGrace: 10, mealId: '3' };
  const graces = gracesOf(times);
  const changed = changedTimes(times, { ...graces, earlyOutTrack: { isOn: false, minutes: 20 } });
  expect(changed).toEqual({ ...times, tardyGrace: 1, earlyOutTrack: 0, longMealTrack: 0 });
});

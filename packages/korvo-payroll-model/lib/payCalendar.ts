import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

const state = {
  calendarPeriods: [] as Json[],
  calendar: [] as Json,
  calendarList: [] as Json[],
  loadingCalendarPeriods: false,
};

export const payCalendar = defineModel('payCalendar', '薪酬日历', {
  state,
  effects: {
    periodsGet: load(basicApi.sysCalendarPeriodsGet, 'calendarPeriods', 'loadingCalendarPeriods'),
    get: load(basicApi.sysCalendarGet, 'calendar', 'loadingCalendarGet'),
    listGet: load(basicApi.sysCalendarListGet, 'calendarList', 'loadingCalendarListGet'),
    add: act(basicApi.sysCalendarAdd, 'loadingCalendarAdd'),
    update: act(basicApi.sysCalendarUpdate, 'loadingCalendarUpdate'),
    delete: act(basicApi.sysCalendarDelete, 'loadingCalendarDelete'),
    periodAdd: act(basicApi.sysCalendarPeriodAdd, 'loadingCalendarPeriodAdd'),
    periodAddYear: act(basicApi.sysCalendarPeriodAddYear, 'loadingCalendarPeriodAddYear'),
    periodUpdate: act(basicApi.sysCalendarPeriodUpdate, 'loadingCalendarPeriodUpdate'),
    periodDelete: act(basicApi.sysCalendarPeriodDelete, 'loadingCalendarPeriodDelete'),
  },
});

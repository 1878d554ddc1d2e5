import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

export const payCalendar = defineModel('payCalendar', '薪酬日历', {
  state: {
    calendarPeriods: [] as Json[],
    calendar: [] as Json,
    calendarList: [] as Json[],
    loadingCalendarPeriods: false,
  },
  lateFlags: true,
  effects: {
    periodsGet: load(basicApi.sysCalendarPeriodsGet, 'calendarPeriods'),
    get: load(basicApi.sysCalendarGet, 'calendar', { flag: 'loadingCalendarGet' }),
    listGet: load(basicApi.sysCalendarListGet, 'calendarList', { flag: 'loadingCalendarListGet' }),
    add: act(basicApi.sysCalendarAdd, { flag: 'loadingCalendarAdd' }),
    update: act(basicApi.sysCalendarUpdate, { flag: 'loadingCalendarUpdate' }),
    delete: act(basicApi.sysCalendarDelete, { flag: 'loadingCalendarDelete' }),
    periodAdd: act(basicApi.sysCalendarPeriodAdd, { flag: 'loadingCalendarPeriodAdd' }),
    periodAddYear: act(basicApi.sysCalendarPeriodAddYear, { flag: 'loadingCalendarPeriodAddYear' }),
    periodUpdate: act(basicApi.sysCalendarPeriodUpdate, { flag: 'loadingCalendarPeriodUpdate' }),
    periodDelete: act(basicApi.sysCalendarPeriodDelete, { flag: 'loadingCalendarPeriodDelete' }),
  },
});

import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { HolidayCalendar } from './records/calendar';

export const timeCalendar = defineModel('timeCalendar', '节假日历', {
  state: {
    timeCalendarList: [] as HolidayCalendar[],
    timeCalendarLines: [] as Json[],
    timeCalendarLineDetail: {} as Json,
    festivalCodeList: [] as Json[],
    festivalCodeDetail: {} as Json,
  },
  flags: 'model',
  clear: false,
  effects: {
    listGet: load(timeApi.timeCalendarListGet, 'timeCalendarList', { flag: 'loadingTimeCalendarList' }),
    add: act(timeApi.timeCalendarAdd),
    delete: act(timeApi.timeCalendarDelete),
    rename: act(timeApi.timeCalendarRename),
    sync: act(timeApi.timeCalendarSync),
    linesGet: load(timeApi.timeCalendarLinesGet, 'timeCalendarLines'),
    lineDetailGet: load(timeApi.timeCalendarLineDetailGet, 'timeCalendarLineDetail', {
      flag: 'loadingTimeCalendarLineDetail',
    }),
    linesAdd: act(timeApi.timeCalendarLinesAdd),
    linesUpdate: act(timeApi.timeCalendarLineUpdate, { flag: 'loadingTimeCalendarLineUpdate' }),
    linesDelete: act(timeApi.timeCalendarLineDelete, { flag: 'loadingTimeCalendarLineDelete' }),
    festivalCodeListGet: load(timeApi.timeCalendarFestivalCodeListGet, 'festivalCodeList', {
      flag: 'loadingFestivalCodeListGet',
    }),
    festivalCodeDetailGet: load(timeApi.timeCalendarFestivalCodeDetailGet, 'festivalCodeDetail', {
      flag: 'loadingFestivalCodeDetail',
    }),
    festivalCodeAdd: act(timeApi.timeCalendarFestivalCodeAdd, { flag: 'loadingFestivalCodeAdd' }),
    festivalCodeUpdate: act(timeApi.timeCalendarFestivalCodeUpdate, { flag: 'loadingFestivalCodeUpdate' }),
    festivalCodeDelete: act(timeApi.timeCalendarFestivalCodeDelete, { flag: 'loadingFestivalCodeDelete' }),
  },
});

import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { HolidayCalendar } from './records/calendar';

const state = {
  timeCalendarList: [] as HolidayCalendar[],
  loadingTimeCalendarList: false,
  loadingTimeCalendarAdd: false,
  loadingTimeCalendarDelete: false,
  loadingTimeCalendarRename: false,
  loadingTimeCalendarSync: false,
  timeCalendarLines: [] as Json[],
  loadingTimeCalendarLinesGet: false,
  timeCalendarLineDetail: {} as Json,
  loadingTimeCalendarLineDetail: false,
  loadingTimeCalendarLinesAdd: false,
  loadingTimeCalendarLineUpdate: false,
  loadingTimeCalendarLineDelete: false,
  festivalCodeList: [] as Json[],
  loadingFestivalCodeListGet: false,
  festivalCodeDetail: {} as Json,
  loadingFestivalCodeDetail: false,
  loadingFestivalCodeAdd: false,
  loadingFestivalCodeUpdate: false,
  loadingFestivalCodeDelete: false,
};

export const timeCalendar = defineModel('timeCalendar', '节假日历', {
  state,
  clear: false,
  effects: {
    listGet: load(timeApi.timeCalendarListGet, 'timeCalendarList', 'loadingTimeCalendarList'),
    add: act(timeApi.timeCalendarAdd, 'loadingTimeCalendarAdd'),
    delete: act(timeApi.timeCalendarDelete, 'loadingTimeCalendarDelete'),
    rename: act(timeApi.timeCalendarRename, 'loadingTimeCalendarRename'),
    sync: act(timeApi.timeCalendarSync, 'loadingTimeCalendarSync'),
    linesGet: load(timeApi.timeCalendarLinesGet, 'timeCalendarLines', 'loadingTimeCalendarLinesGet'),
    lineDetailGet: load(
      timeApi.timeCalendarLineDetailGet,
      'timeCalendarLineDetail',
      'loadingTimeCalendarLineDetail',
    ),
    linesAdd: act(timeApi.timeCalendarLinesAdd, 'loadingTimeCalendarLinesAdd'),
    linesUpdate: act(timeApi.timeCalendarLineUpdate, 'loadingTimeCalendarLineUpdate'),
    linesDelete: act(timeApi.timeCalendarLineDelete, 'loadingTimeCalendarLineDelete'),
    festivalCodeListGet: load(
      timeApi.timeCalendarFestivalCodeListGet,
      'festivalCodeList',
      'loadingFestivalCodeListGet',
    ),
    festivalCodeDetailGet: load(
      timeApi.timeCalendarFestivalCodeDetailGet,
      'festivalCodeDetail',
      'loadingFestivalCodeDetail',
    ),
    festivalCodeAdd: act(timeApi.timeCalendarFestivalCodeAdd, 'loadingFestivalCodeAdd'),
    festivalCodeUpdate: act(timeApi.timeCalendarFestivalCodeUpdate, 'loadingFestivalCodeUpdate'),
    festivalCodeDelete: act(timeApi.timeCalendarFestivalCodeDelete, 'loadingFestivalCodeDelete'),
  },
});

import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  timeEnoList: [] as Json[],
  loadingTimeEnoList: false,
  loadingTimeEnoWorkGroupGet: false,
  timeEnoWorkGroupGet: [] as Json,
  loadingTimeEnoAdd: false,
  loadingTimeEnoUpdate: false,
  loadingTimeEnoChange: false,
  loadingTimeEnoChangeBack: false,
  loadingTimeEnoDelete: false,
  loadingTimeEnoHistGet: false,
  timeEnoHistGet: [] as Json[],
};

export const timeEno = defineModel('timeEno', '时间报告人', {
  state,
  clear: false,
  effects: {
    listGet: load(timeApi.timeEnoListGet, 'timeEnoList', 'loadingTimeEnoList'),
    workGroupGet: load(timeApi.timeEnoWorkGroupGet, 'timeEnoWorkGroupGet', 'loadingTimeEnoWorkGroupGet'),
    add: act(timeApi.timeEnoAdd, 'loadingTimeEnoAdd'),
    update: act(timeApi.timeEnoUpdate, 'loadingTimeEnoUpdate'),
    change: act(timeApi.timeEnoChange, 'loadingTimeEnoChange'),
    changeBack: act(timeApi.timeEnoChangeBack, 'loadingTimeEnoChangeBack'),
    delete: act(timeApi.timeEnoDelete, 'loadingTimeEnoDelete'),
    histGet: load(timeApi.timeEnoHistGet, 'timeEnoHistGet', 'loadingTimeEnoHistGet'),
  },
});

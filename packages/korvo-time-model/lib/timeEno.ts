import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const timeEno = defineModel('timeEno', '时间报告人', {
  state: {
    timeEnoList: [] as Json[],
    timeEnoWorkGroupGet: [] as Json,
    timeEnoHistGet: [] as Json[],
  },
  flags: 'model',
  clear: false,
  effects: {
    listGet: load(timeApi.timeEnoListGet, 'timeEnoList', { flag: 'loadingTimeEnoList' }),
    workGroupGet: load(timeApi.timeEnoWorkGroupGet, 'timeEnoWorkGroupGet'),
    add: act(timeApi.timeEnoAdd),
    update: act(timeApi.timeEnoUpdate),
    change: act(timeApi.timeEnoChange),
    changeBack: act(timeApi.timeEnoChangeBack),
    delete: act(timeApi.timeEnoDelete),
    histGet: load(timeApi.timeEnoHistGet, 'timeEnoHistGet'),
  },
});

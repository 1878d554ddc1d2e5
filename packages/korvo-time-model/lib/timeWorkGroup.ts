import { act, defineModel, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { WorkGroup } from './records/workGroup';

export const timeWorkGroup = defineModel('timeWorkGroup', '上班组', {
  state: {
    timeWorkGroupList: [] as WorkGroup[],
    timeWorkGroupDetail: {} as WorkGroup,
    timeWorkGroupHistList: [] as WorkGroup[],
    timeWorkGroupHistDetail: {} as WorkGroup,
  },
  flags: 'model',
  clear: false,
  effects: {
    listGet: load(timeApi.timeWorkGroupListGet, 'timeWorkGroupList', { flag: 'loadingTimeWorkGroupList' }),
    detailGet: load(timeApi.timeWorkGroupDetailGet, 'timeWorkGroupDetail', {
      flag: 'loadingTimeWorkGroupDetail',
    }),
    add: act(timeApi.timeWorkGroupAdd),
    update: act(timeApi.timeWorkGroupUpdate),
    change: act(timeApi.timeWorkGroupChange, { flag: 'loadingTimeWorkGroupChang' }),
    changeBack: act(timeApi.timeWorkGroupChangeBack),
    save: act(timeApi.timeWorkGroupSave),
    delete: act(timeApi.timeWorkGroupDelete),
    histGet: load(timeApi.timeWorkGroupHistGet, 'timeWorkGroupHistList'),
    histDetailGet: load(timeApi.timeWorkGroupDetailGet, 'timeWorkGroupHistDetail'),
  },
});

import { act, defineModel, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { WorkGroup } from './records/workGroup';

const state = {
  timeWorkGroupList: [] as WorkGroup[],
  loadingTimeWorkGroupList: false,
  timeWorkGroupDetail: {} as WorkGroup,
  loadingTimeWorkGroupDetail: false,
  loadingTimeWorkGroupAdd: false,
  loadingTimeWorkGroupUpdate: false,
  loadingTimeWorkGroupChang: false,
  loadingTimeWorkGroupChangeBack: false,
  loadingTimeWorkGroupSave: false,
  loadingTimeWorkGroupDelete: false,
  timeWorkGroupHistList: [] as WorkGroup[],
  loadingTimeWorkGroupHistGet: false,
  timeWorkGroupHistDetail: {} as WorkGroup,
  loadingTimeWorkGroupHistDetailGet: false,
};

export const timeWorkGroup = defineModel('timeWorkGroup', '上班组', {
  state,
  clear: false,
  effects: {
    listGet: load(timeApi.timeWorkGroupListGet, 'timeWorkGroupList', 'loadingTimeWorkGroupList'),
    detailGet: load(timeApi.timeWorkGroupDetailGet, 'timeWorkGroupDetail', 'loadingTimeWorkGroupDetail'),
    add: act(timeApi.timeWorkGroupAdd, 'loadingTimeWorkGroupAdd'),
    update: act(timeApi.timeWorkGroupUpdate, 'loadingTimeWorkGroupUpdate'),
    change: act(timeApi.timeWorkGroupChange, 'loadingTimeWorkGroupChang'),
    changeBack: act(timeApi.timeWorkGroupChangeBack, 'loadingTimeWorkGroupChangeBack'),
    save: act(timeApi.timeWorkGroupSave, 'loadingTimeWorkGroupSave'),
    delete: act(timeApi.timeWorkGroupDelete, 'loadingTimeWorkGroupDelete'),
    histGet: load(timeApi.timeWorkGroupHistGet, 'timeWorkGroupHistList', 'loadingTimeWorkGroupHistGet'),
    histDetailGet: load(
      timeApi.timeWorkGroupDetailGet,
      'timeWorkGroupHistDetail',
      'loadingTimeWorkGroupHistDetailGet',
    ),
  },
});

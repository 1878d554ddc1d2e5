import { defineModel, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { AfRequest } from './records/afRequest';

const state = {
  loadingMySuspendedList: false,
  mySuspendedList: [] as AfRequest[],
  loadingMyProcessedList: false,
  myProcessedList: [] as AfRequest[],
  loadingMyAsViewerList: false,
  myAsViewerList: [] as AfRequest[],
};

/** The lists of the approval inbox. */
export const approve = defineModel('approve', '审批', {
  state,
  effects: {
    mySuspendedListGet: load(basicApi.afRequestMySuspendedList, 'mySuspendedList', 'loadingMySuspendedList'),
    myProcessedListGet: load(
      basicApi.afRequestMyProcessedListGet,
      'myProcessedList',
      'loadingMyProcessedList',
    ),
    myAsViewerListGet: load(basicApi.afRequestMyAsViewerList, 'myAsViewerList', 'loadingMyAsViewerList'),
  },
});

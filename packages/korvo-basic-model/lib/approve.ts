import { defineModel, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { AfRequest } from './records/afRequest';

/** The lists of the approval inbox. */
export const approve = defineModel('approve', '审批', {
  state: {
    mySuspendedList: [] as AfRequest[],
    myProcessedList: [] as AfRequest[],
    myAsViewerList: [] as AfRequest[],
  },
  effects: {
    mySuspendedListGet: load(basicApi.afRequestMySuspendedList, 'mySuspendedList'),
    myProcessedListGet: load(basicApi.afRequestMyProcessedListGet, 'myProcessedList'),
    myAsViewerListGet: load(basicApi.afRequestMyAsViewerList, 'myAsViewerList'),
  },
});

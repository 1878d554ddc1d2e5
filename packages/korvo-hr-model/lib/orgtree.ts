import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { LostOrg, OrgTree } from './records/tree';

export const orgtree = defineModel('orgtree', '部门架构', {
  state: {
    tree: null as OrgTree | null,
    treeHist: [] as Json[],
    treeRec: [] as Json,
    lostOrgList: [] as LostOrg[],
    lostPosList: [] as Json[],
  },
  effects: {
    primary: load(hrApi.treePrimaryGet, 'tree', {
      fields: 'sessionId effectDate',
      sends: () => ({ objectTypeId: 'org' }),
    }),
    treeHist: load(hrApi.treeVerHistGet, 'treeHist'),
    treeRec: load(hrApi.treeTreeRecGet, 'treeRec'),
    lostOrgListGet: load(hrApi.treeLostOrgListGet, 'lostOrgList'),
    lostPosListGet: load(hrApi.treeLostPosListGet, 'lostPosList'),
    update: act(hrApi.treeUpdate),
    change: act(hrApi.treeChange),
    changeBack: act(hrApi.treeChangeBack),
  },
});

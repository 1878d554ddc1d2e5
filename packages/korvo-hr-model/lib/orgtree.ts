import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { LostOrg, OrgTree } from './records/tree';

const state = {
  tree: null as OrgTree | null,
  loadingTree: false,
  treeHist: [] as Json[],
  loadingTreeHist: false,
  treeRec: [] as Json,
  loadingTreeRec: false,
  lostOrgList: [] as LostOrg[],
  loadingLostOrgList: false,
  lostPosList: [] as Json[],
  loadingLostPosList: false,
};

export const orgtree = defineModel('orgtree', '部门架构', {
  state,
  effects: {
    primary: load(hrApi.treePrimaryGet, 'tree', 'loadingTree', {
      fields: 'sessionId effectDate',
      sends: () => ({ objectTypeId: 'org' }),
    }),
    treeHist: load(hrApi.treeVerHistGet, 'treeHist', 'loadingTreeHist'),
    treeRec: load(hrApi.treeTreeRecGet, 'treeRec', 'loadingTreeRec'),
    lostOrgListGet: load(hrApi.treeLostOrgListGet, 'lostOrgList', 'loadingLostOrgList'),
    lostPosListGet: load(hrApi.treeLostPosListGet, 'lostPosList', 'loadingLostPosList'),
    update: act(hrApi.treeUpdate),
    change: act(hrApi.treeChange),
    changeBack: act(hrApi.treeChangeBack),
  },
});

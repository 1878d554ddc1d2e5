import { act, defineModel, type Json, load, own } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import { v4 as uuid } from 'uuid';
import type { Pos } from './records/pos';
import type { OrgTreeUnit, PosNode, PosTree } from './records/tree';
import { loadUnitTree, unitNode, unitNodeId } from './unitTree';

const posNode = (pos: Pos): PosNode => ({
  id: String(pos.posId),
  name: pos.name,
  parentId: unitNodeId(pos.orgId),
  type: 'pos',
  data: pos,
});

const join = (units: OrgTreeUnit[], positions: Pos[]): PosTree['nodes'] =>
  [...units.map((unit) => unitNode(unit)), ...positions.map(posNode)].map((node) => ({
    uid: uuid(),
    ...node,
  }));

export const pos = defineModel('pos', '岗位', {
  state: {
    posList: [] as Pos[],
    posTree: null as PosTree | null,
    posDetail: null as Pos | null,
    posHistory: [] as Pos[],
    posHistoryRec: null as Pos | null,
    posReportToList: [] as Json[],
  },
  effects: {
    list: load(hrApi.posListGet, 'posList'),
    tree: own(
      'sessionId effectDate',
      (tools) =>
        loadUnitTree(tools, {
          key: 'posTree',
          flag: 'loadingPosTree',
          readMembers: () => tools.call(hrApi.posListGet, { ...tools.payload, orgId: null }),
          join,
        }),
      { flag: 'loadingPosTree' },
    ),
    detail: load(hrApi.posBasicGet, 'posDetail'),
    add: act(hrApi.posAdd),
    delete: act(hrApi.posDelete),
    update: act(hrApi.posBasicUpdate),
    changeBack: act(hrApi.posBasicChangeBack),
    change: act(hrApi.posBasicChange),
    history: load(hrApi.posBasicHistoryGet, 'posHistory'),
    historyRec: load(hrApi.posBasicRecGet, 'posHistoryRec'),
    reportToList: load(hrApi.posReportToListGet, 'posReportToList'),
    reportToAdd: act(hrApi.posReportToAdd),
    reportToDelete: act(hrApi.posReportToDelete),
    reportToActiveSet: act(hrApi.posReportToActiveSet),
    reportToInactiveSet: act(hrApi.posReportToInactiveSet),
    reportToPrimarySet: act(hrApi.posReportToPrimarySet),
  },
});

import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

export const delegation = defineModel('delegation', '委托', {
  state: {
    delegationList: [] as Json[],
    delegationDetail: null as Json,
    delegationRoleSetups: [] as Json[],
    delegationCandidateModuleNodeList: [] as Json[],
    delegationCandidateAfTransList: [] as Json[],
  },
  effects: {
    listGet: load(basicApi.delegationListGet, 'delegationList'),
    detailGet: load(basicApi.delegationDetailGet, 'delegationDetail'),
    roleSetupsGet: load(basicApi.delegationRoleSetupsGet, 'delegationRoleSetups'),
    addByAdmin: act(basicApi.delegationAddByAdmin),
    revoke: act(basicApi.delegationRevoke),
    candidateModuleNodeListGet: load(
      basicApi.delegationCandidateModuleNodeListGet,
      'delegationCandidateModuleNodeList',
    ),
    candidateAfTransListGet: load(
      basicApi.delegationCandidateAfTransListGet,
      'delegationCandidateAfTransList',
    ),
    afRequestApprove: act(basicApi.delegationAfRequestApprove),
    afRequestDeny: act(basicApi.delegationAfRequestDeny),
    toProcessApprove: act(basicApi.delegationToProcessApprove),
    toProcessDeny: act(basicApi.delegationToProcessDeny),
  },
});

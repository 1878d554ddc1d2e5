import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

const state = {
  loadingDelegationList: false,
  delegationList: [] as Json[],
  loadingDelegationDetail: false,
  delegationDetail: null as Json,
  loadingDelegationRoleSetups: false,
  delegationRoleSetups: [] as Json[],
  loadingDelegationCandidateModuleNodeList: false,
  delegationCandidateModuleNodeList: [] as Json[],
  loadingDelegationCandidateAfTransList: false,
  delegationCandidateAfTransList: [] as Json[],
};

export const delegation = defineModel('delegation', '委托', {
  state,
  effects: {
    listGet: load(basicApi.delegationListGet, 'delegationList', 'loadingDelegationList'),
    detailGet: load(basicApi.delegationDetailGet, 'delegationDetail', 'loadingDelegationDetail'),
    roleSetupsGet: load(
      basicApi.delegationRoleSetupsGet,
      'delegationRoleSetups',
      'loadingDelegationRoleSetups',
    ),
    addByAdmin: act(basicApi.delegationAddByAdmin),
    revoke: act(basicApi.delegationRevoke),
    candidateModuleNodeListGet: load(
      basicApi.delegationCandidateModuleNodeListGet,
      'delegationCandidateModuleNodeList',
      'loadingDelegationCandidateModuleNodeList',
    ),
    candidateAfTransListGet: load(
      basicApi.delegationCandidateAfTransListGet,
      'delegationCandidateAfTransList',
      'loadingDelegationCandidateAfTransList',
    ),
    afRequestApprove: act(basicApi.delegationAfRequestApprove),
    afRequestDeny: act(basicApi.delegationAfRequestDeny),
    toProcessApprove: act(basicApi.delegationToProcessApprove),
    toProcessDeny: act(basicApi.delegationToProcessDeny),
  },
});

import { act, defineModel, type Json, load, type Reducer } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import { getPath, getProc, getStage, getStep } from './approveFlowHelpers';
import type { ApprovalOption, ParticipantList } from './records/approval';

const state = {
  procs: [] as Json[],
  loadingApprovalModules: true,
  approvalModules: [] as Json[],
  loadingOption: true,
  option: {} as ApprovalOption,
  loadingAuditorUserListGet: true,
  loadingApproverUserListGet: true,
  auditorUserList: null as ParticipantList | null,
  approverUserList: null as ParticipantList | null,
};

type State = typeof state & { loadingApproverUserListUpdate?: boolean };

/** Which node of the tree holds each level. */
const HOLDERS: Record<string, typeof getStep> = {
  stages: getProc,
  paths: getStage,
  timeouts: getPath,
  steps: getPath,
  step_detail: getStep,
};

/** A node is changed in place, so whoever holds it sees what is loaded beneath it. */
const updateProcs: Reducer<State> = (state, { payload = {} }) => {
  const { type, data, ...ids } = payload;
  if (type === 'procs') return { ...state, procs: data ?? [] };
  const holder = HOLDERS[type]?.(state.procs, ids);
  if (!holder) return { ...state };
  holder[type === 'step_detail' ? 'detail' : type] = data ?? [];
  return { ...state, procs: [...state.procs] };
};

/** An effect that reads a level of the tree. The ids of `above` only say where the answer belongs. */
const level = <const F extends string = ''>(type: string, above = '' as F) => ({
  also: above,
  store: (data: Json, { procId, stageId, pathId, stepId }: Json) => ({
    type: 'procs/update',
    payload: { type, data, procId, stageId, pathId, stepId },
  }),
});

/** Those who audit expense reports, and those who audit cash advances, are read alike and kept apart. */
const switchListGet =
  (on: boolean): Reducer<State> =>
  (state, { payload }) => ({
    ...state,
    [payload?.isExpAudit ? 'loadingAuditorUserListGet' : 'loadingApproverUserListGet']: on,
  });

const switchListUpdate =
  (on: boolean): Reducer<State> =>
  (state) => ({ ...state, loadingApproverUserListUpdate: on });

export const approveFlow = defineModel('approveFlow', '审批流设置', {
  state: state as State,
  reducers: {
    'procs/update': updateProcs,
    startLoadingApproverUserListGet: switchListGet(true),
    endLoadingApproverUserListGet: switchListGet(false),
    updateApproverUserListGet: (state, { payload }) => ({
      ...state,
      [payload?.isExpAudit ? 'auditorUserList' : 'approverUserList']: payload?.data,
    }),
    startLoadingApproverUserListUpdate: switchListUpdate(true),
    endLoadingApproverUserListUpdate: switchListUpdate(false),
  },
  effects: {
    afTransOptionGet: load(basicApi.afTransOptionGet, 'option', { otherwise: {} }),
    afTransOptionUpdate: act(basicApi.afTransOptionUpdate, { flag: 'loadingOption' }),
    afProcListGet: act(basicApi.afProcListGet, level('procs')),
    afProcAdd: act(basicApi.afProcAdd),
    afProcUpdate: act(basicApi.afProcUpdate),
    afProcDelete: act(basicApi.afProcDelete),
    afProcInactiveSet: act(basicApi.afProcInactiveSet),
    afProcActiveSet: act(basicApi.afProcActiveSet),
    afStageListGet: act(basicApi.afStageListGet, level('stages')),
    afStageAdd: act(basicApi.afStageAdd),
    afStageUpdate: act(basicApi.afStageUpdate),
    afStageChangeSeqNo: act(basicApi.afStageChangeSeqNo),
    afStageDelete: act(basicApi.afStageDelete),
    afPathListGet: act(basicApi.afPathListGet, level('paths', 'procId')),
    afPathTimeoutListGet: act(basicApi.afPathTimeoutListGet, level('timeouts', 'procId stageId')),
    afStepListGet: act(basicApi.afStepListGet, level('steps', 'procId stageId')),
    afStepDetailGet: act(basicApi.afStepDetailGet, level('step_detail', 'procId stageId pathId')),
    afStepAdd: act(basicApi.afStepAdd),
    afStepUpdate: act(basicApi.afStepUpdate),
    afStepChangeSeqNo: act(basicApi.afStepChangeSeqNo),
    afStepDelete: act(basicApi.afStepDelete),
    afStepApproverUserListGet: act(basicApi.afStepApproverUserListGet, {
      flag: (on, { isExpAudit }) => ({
        type: on ? 'startLoadingApproverUserListGet' : 'endLoadingApproverUserListGet',
        payload: { isExpAudit },
      }),
      also: 'isExpAudit',
      store: (data, { isExpAudit }) => ({
        type: 'updateApproverUserListGet',
        payload: { data, isExpAudit },
      }),
    }),
    afStepApproverUserListUpdate: act(basicApi.afStepApproverUserListUpdate, {
      flag: (on) => ({
        type: on ? 'startLoadingApproverUserListUpdate' : 'endLoadingApproverUserListUpdate',
      }),
    }),
    afApprovalModuleListGet: load(basicApi.afApprovalModuleListGet, 'approvalModules', {
      reset: true,
      otherwise: [],
    }),
  },
});

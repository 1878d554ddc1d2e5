/*
 * Serves the handling of travel applications: reads fill four lists and one detail, and the
 * verdicts `deny`, `approve` and `approveAndForward` each have a loading flag of their own.
 */
import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { TravelApplication } from './records/application';

/** Stored when the service sends no list. */
const orEmpty = { otherwise: [] };

/**
 * `detailGet` and `approvalDetailGet` both write `detail`, so the later answer replaces the
 * earlier one, whichever effect asked. `myProcessedListGet` doesn't take `orEmpty`, so its list
 * has no empty-list fallback here, unlike the other three.
 */
export const expTravelApplictaion = defineModel('expTravelApplictaion', '差旅申请单', {
  state: {
    detail: null as TravelApplication | null,
    auditPassedList: [] as Json[],
    auditFailedList: [] as Json[],
    suspendedList: [] as Json[],
    myProcessedList: [] as Json[],
  },
  effects: {
    detailGet: load(expApi.expTravelApplictaionDetailGet, 'detail'),
    suspendedListGet: load(expApi.expTravelApplictaionSuspendedListGet, 'suspendedList', orEmpty),
    failedListGet: load(expApi.expTravelApplictaionFailedListGet, 'auditFailedList', orEmpty),
    passedListGet: load(expApi.expTravelApplictaionPassedListGet, 'auditPassedList', orEmpty),
    myProcessedListGet: load(expApi.expTravelApplictaionMyProcessedListGet, 'myProcessedList'),
    deny: act(expApi.expTravelApplictaionDeny, { flag: 'loadingDeny' }),
    approve: act(expApi.expTravelApplictaionApprove, { flag: 'loadingApprove' }),
    approveAndForward: act(expApi.expTravelApplictaionApproveAndForward, {
      flag: 'loadingApproveAndForward',
    }),
    approvalDetailGet: load(expApi.expTravelApplictaionApprovalDetailGet, 'detail'),
  },
});

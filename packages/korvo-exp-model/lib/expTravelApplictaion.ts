import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { TravelApplication } from './records/application';

const state = {
  loadingDetail: false,
  detail: null as TravelApplication | null,
  loadingAuditPassedList: false,
  loadingAuditFailedList: false,
  loadingSuspendedList: false,
  auditPassedList: [] as Json[],
  auditFailedList: [] as Json[],
  suspendedList: [] as Json[],
  loadingMyProcessedList: false,
  myProcessedList: [] as Json[],
  loadingDeny: false,
  loadingApprove: false,
  loadingApproveAndForward: false,
};

/** Stored when the service sends no list. */
const orEmpty = { otherwise: [] };

export const expTravelApplictaion = defineModel('expTravelApplictaion', '差旅申请单', {
  state,
  effects: {
    detailGet: load(expApi.expTravelApplictaionDetailGet, 'detail', 'loadingDetail'),
    suspendedListGet: load(
      expApi.expTravelApplictaionSuspendedListGet,
      'suspendedList',
      'loadingSuspendedList',
      orEmpty,
    ),
    failedListGet: load(
      expApi.expTravelApplictaionFailedListGet,
      'auditFailedList',
      'loadingAuditFailedList',
      orEmpty,
    ),
    passedListGet: load(
      expApi.expTravelApplictaionPassedListGet,
      'auditPassedList',
      'loadingAuditPassedList',
      orEmpty,
    ),
    myProcessedListGet: load(
      expApi.expTravelApplictaionMyProcessedListGet,
      'myProcessedList',
      'loadingMyProcessedList',
    ),
    deny: act(expApi.expTravelApplictaionDeny, 'loadingDeny'),
    approve: act(expApi.expTravelApplictaionApprove, 'loadingApprove'),
    approveAndForward: act(expApi.expTravelApplictaionApproveAndForward, 'loadingApproveAndForward'),
    approvalDetailGet: load(expApi.expTravelApplictaionApprovalDetailGet, 'detail', 'loadingDetail'),
  },
});

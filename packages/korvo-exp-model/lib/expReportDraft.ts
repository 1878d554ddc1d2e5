import { act, defineModel, type Json, load, type Reducer } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import { assisted } from './assisted';
import type { ReportDraft } from './records/report';

const state = {
  draft: null as ReportDraft | null,
  propertyCols: [] as Json[],
  loadingNew: false,
  loadingGetDraft: false,
  loadingHeadUpdate: false,
  loadingHeadGet: false,
  loadingApproversSet: false,
  loadingApproverAdd: false,
  loadingApproverDelete: false,
  loadingApproverListGet: false,
  loadingAttachAdd: false,
  loadingAttachDelete: false,
  loadingAttachListGet: false,
  loadingPropertyUpdate: false,
  loadingLineAdd: false,
  loadingLineDelete: false,
  loadingLineUpdate: false,
  loadingLineAttachAdd: false,
  loadingLineAttachDelete: false,
  loadingReceiptAdd: false,
  loadingReceiptDelete: false,
  loadingReceiptUpdate: false,
  loadingReceiptListGet: false,
  loadingScheduleUpdate: false,
  loadingScheduleGet: false,
  loadingAuditCheck: false,
  loadingPropertyColsGet: false,
  loadingReceiptsPutIntoReportDraft: false,
  saving: false,
  loading: true,
  lineSaving: false,
};

type State = typeof state & {
  loadingLineListGet?: boolean;
  loadingClose?: boolean;
  reportLineList?: Json;
  receiptList?: Json;
  schedule?: Json;
};

const MEMBERS = ['head', 'attaches', 'approvers', 'property', 'lines', 'receipts', 'schedule'] as const;

type Member = (typeof MEMBERS)[number];

const updaterOf = (member: Member) => `draft/update${member[0].toUpperCase()}${member.slice(1)}`;

const update =
  (member: Member): Reducer<State> =>
  (state, { payload }) => ({ ...state, draft: { ...state.draft, [member]: payload?.[member] || null } });

/** Stores an answer as one member of the draft. */
const into = (member: Member) => ({
  store: (data: Json) => ({ type: updaterOf(member), payload: { [member]: data } }),
});

export const expReportDraft = defineModel('expReportDraft', '报销单草稿', {
  state: state as State,
  reducers: Object.fromEntries(MEMBERS.map((member) => [updaterOf(member), update(member)])),
  effects: {
    open: assisted(load(expApi.myReportDraftOpen, 'draft', 'loading')),
    new: load(expApi.myReportDraftNew, 'draft', 'loadingNew', { also: 'context' }),
    get: assisted(load(expApi.myReportDraftGet, 'draft', 'loading')),
    headUpdate: assisted(act(expApi.myReportDraftHeadUpdate, 'loadingHeadUpdate')),
    headGet: assisted(act(expApi.myReportDraftHeadGet, 'loadingHeadGet', into('head'))),
    appoverListGet: assisted(
      act(expApi.myReportDraftAppoverListGet, 'loadingApproverListGet', into('approvers')),
    ),
    approversSet: assisted(act(expApi.myReportDraftApproversSet, 'loadingApproversSet', into('approvers'))),
    approverAdd: assisted(act(expApi.myReportDraftApproverAdd, 'loadingApproverAdd', into('approvers'))),
    approverDelete: assisted(
      act(expApi.myReportDraftApproverDelete, 'loadingApproverDelete', into('approvers')),
    ),
    attachListGet: assisted(
      act(expApi.myReportDraftAttachListGet, 'loadingAttachListGet', { ...into('attaches'), otherwise: [] }),
    ),
    attachAdd: assisted(
      act(expApi.myReportDraftAttachAdd, 'loadingAttachAdd', { ...into('attaches'), otherwise: [] }),
    ),
    attachDelete: assisted(act(expApi.myReportDraftAttachDelete, 'loadingAttachDelete', into('attaches'))),
    propertyUpdate: assisted(
      act(expApi.myReportDraftPropertyUpdate, 'loadingPropertyUpdate', into('property')),
    ),
    lineListGet: assisted(act(expApi.myReportDraftLineListGet, 'loadingLineListGet', into('lines'))),
    lineAdd: assisted(load(expApi.myReportDraftLineAdd, 'draft', 'lineSaving')),
    lineUpdate: assisted(load(expApi.myReportDraftLineUpdate, 'draft', 'lineSaving')),
    lineDelete: assisted(load(expApi.myReportDraftLineDelete, 'draft', 'loadingLineDelete')),
    lineAttachAdd: assisted(
      load(expApi.myReportDraftLineAttachAdd, 'reportLineList', 'loadingLineAttachAdd'),
    ),
    lineAttachDelete: assisted(
      load(expApi.myReportDraftLineAttachDelete, 'reportLineList', 'loadingLineAttachDelete'),
    ),
    receiptListGet: assisted(
      load(expApi.myReportDraftReceiptListGet, 'receiptList', 'loadingReceiptListGet'),
    ),
    receiptAdd: assisted(act(expApi.myReportDraftReceiptAdd, 'loadingReceiptAdd')),
    receiptUpdate: assisted(act(expApi.myReportDraftReceiptUpdate, 'loadingReceiptUpdate')),
    receiptDelete: assisted(act(expApi.myReportDraftReceiptDelete, 'loadingReceiptDelete', into('receipts'))),
    receiptsPutIntoReportDraft: assisted(
      act(
        expApi.myReportDraftReceiptsPutIntoReportDraft,
        'loadingReceiptsPutIntoReportDraft',
        into('receipts'),
      ),
    ),
    scheduleUpdate: assisted(
      act(expApi.myReportDraftScheduleUpdate, 'loadingScheduleUpdate', into('schedule')),
    ),
    scheduleGet: assisted(load(expApi.myReportDraftScheduleGet, 'schedule', 'loadingScheduleGet')),
    auditCheck: assisted(load(expApi.myReportDraftAuditCheck, 'draft', 'loadingAuditCheck')),
    save: assisted(load(expApi.myReportDraftSave, 'draft', 'saving', { otherwise: {} })),
    close: assisted(act(expApi.myReportDraftClose, 'loadingClose')),
    propertyColsGet: assisted(
      load(expApi.myReportDraftPropertyColsGet, 'propertyCols', 'loadingPropertyColsGet', {
        also: 'expTypeId',
      }),
    ),
  },
});

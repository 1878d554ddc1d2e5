import { act, capitalize, defineModel, type Json, load, type Reducer } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import { assisted } from './assisted';
import type { ReportDraft } from './records/report';

const state = {
  /** These two are unset until their effects first run. */
  loadingLineListGet: undefined as boolean | undefined,
  loadingClose: undefined as boolean | undefined,
  draft: null as ReportDraft | null,
  propertyCols: [] as Json[],
  loadingGetDraft: false,
  loadingLineAdd: false,
  loadingLineUpdate: false,
  loading: true,
};

type State = typeof state & {
  reportLineList?: Json;
  receiptList?: Json;
  schedule?: Json;
};

const MEMBERS = ['head', 'attaches', 'approvers', 'property', 'lines', 'receipts', 'schedule'] as const;

type Member = (typeof MEMBERS)[number];

const updaterOf = (member: Member) => `draft/update${capitalize(member)}`;

const update =
  (member: Member): Reducer<State> =>
  (state, { payload }) => ({ ...state, draft: { ...state.draft, [member]: payload?.[member] || null } });

/** Stores an answer as one member of the draft. */
const into = (member: Member) => ({
  store: (data: Json) => ({ type: updaterOf(member), payload: { [member]: data } }),
});

export const expReportDraft = defineModel('expReportDraft', '报销单草稿', {
  state: state as State,
  flags: 'effect',
  reducers: Object.fromEntries(MEMBERS.map((member) => [updaterOf(member), update(member)])),
  effects: {
    ...assisted({
      open: load(expApi.myReportDraftOpen, 'draft', { flag: 'loading' }),
      get: load(expApi.myReportDraftGet, 'draft', { flag: 'loading' }),
      headUpdate: act(expApi.myReportDraftHeadUpdate),
      headGet: act(expApi.myReportDraftHeadGet, into('head')),
      appoverListGet: act(expApi.myReportDraftAppoverListGet, {
        flag: 'loadingApproverListGet',
        ...into('approvers'),
      }),
      approversSet: act(expApi.myReportDraftApproversSet, into('approvers')),
      approverAdd: act(expApi.myReportDraftApproverAdd, into('approvers')),
      approverDelete: act(expApi.myReportDraftApproverDelete, into('approvers')),
      attachListGet: act(expApi.myReportDraftAttachListGet, { ...into('attaches'), otherwise: [] }),
      attachAdd: act(expApi.myReportDraftAttachAdd, { ...into('attaches'), otherwise: [] }),
      attachDelete: act(expApi.myReportDraftAttachDelete, into('attaches')),
      propertyUpdate: act(expApi.myReportDraftPropertyUpdate, into('property')),
      lineListGet: act(expApi.myReportDraftLineListGet, into('lines')),
      lineAdd: load(expApi.myReportDraftLineAdd, 'draft', { flag: 'lineSaving' }),
      lineUpdate: load(expApi.myReportDraftLineUpdate, 'draft', { flag: 'lineSaving' }),
      lineDelete: load(expApi.myReportDraftLineDelete, 'draft'),
      lineAttachAdd: load(expApi.myReportDraftLineAttachAdd, 'reportLineList'),
      lineAttachDelete: load(expApi.myReportDraftLineAttachDelete, 'reportLineList'),
      receiptListGet: load(expApi.myReportDraftReceiptListGet, 'receiptList'),
      receiptAdd: act(expApi.myReportDraftReceiptAdd),
      receiptUpdate: act(expApi.myReportDraftReceiptUpdate),
      receiptDelete: act(expApi.myReportDraftReceiptDelete, into('receipts')),
      receiptsPutIntoReportDraft: act(expApi.myReportDraftReceiptsPutIntoReportDraft, into('receipts')),
      scheduleUpdate: act(expApi.myReportDraftScheduleUpdate, into('schedule')),
      scheduleGet: load(expApi.myReportDraftScheduleGet, 'schedule'),
      auditCheck: load(expApi.myReportDraftAuditCheck, 'draft'),
      save: load(expApi.myReportDraftSave, 'draft', { flag: 'saving', otherwise: {} }),
      close: act(expApi.myReportDraftClose),
      propertyColsGet: load(expApi.myReportDraftPropertyColsGet, 'propertyCols', { also: 'expTypeId' }),
    }),
    new: load(expApi.myReportDraftNew, 'draft', { also: 'context' }),
  },
});

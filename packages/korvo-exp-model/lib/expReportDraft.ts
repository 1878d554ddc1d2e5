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
  loadingLineListGet?: boolean;
  loadingClose?: boolean;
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
  reducers: Object.fromEntries(MEMBERS.map((member) => [updaterOf(member), update(member)])),
  effects: {
    open: assisted(load(expApi.myReportDraftOpen, 'draft', { flag: 'loading' })),
    new: load(expApi.myReportDraftNew, 'draft', { flag: 'loadingNew', also: 'context' }),
    get: assisted(load(expApi.myReportDraftGet, 'draft', { flag: 'loading' })),
    headUpdate: assisted(act(expApi.myReportDraftHeadUpdate, { flag: 'loadingHeadUpdate' })),
    headGet: assisted(act(expApi.myReportDraftHeadGet, { flag: 'loadingHeadGet', ...into('head') })),
    appoverListGet: assisted(
      act(expApi.myReportDraftAppoverListGet, { flag: 'loadingApproverListGet', ...into('approvers') }),
    ),
    approversSet: assisted(
      act(expApi.myReportDraftApproversSet, { flag: 'loadingApproversSet', ...into('approvers') }),
    ),
    approverAdd: assisted(
      act(expApi.myReportDraftApproverAdd, { flag: 'loadingApproverAdd', ...into('approvers') }),
    ),
    approverDelete: assisted(
      act(expApi.myReportDraftApproverDelete, { flag: 'loadingApproverDelete', ...into('approvers') }),
    ),
    attachListGet: assisted(
      act(expApi.myReportDraftAttachListGet, {
        flag: 'loadingAttachListGet',
        ...into('attaches'),
        otherwise: [],
      }),
    ),
    attachAdd: assisted(
      act(expApi.myReportDraftAttachAdd, { flag: 'loadingAttachAdd', ...into('attaches'), otherwise: [] }),
    ),
    attachDelete: assisted(
      act(expApi.myReportDraftAttachDelete, { flag: 'loadingAttachDelete', ...into('attaches') }),
    ),
    propertyUpdate: assisted(
      act(expApi.myReportDraftPropertyUpdate, { flag: 'loadingPropertyUpdate', ...into('property') }),
    ),
    lineListGet: assisted(
      act(expApi.myReportDraftLineListGet, { flag: 'loadingLineListGet', ...into('lines') }),
    ),
    lineAdd: assisted(load(expApi.myReportDraftLineAdd, 'draft', { flag: 'lineSaving' })),
    lineUpdate: assisted(load(expApi.myReportDraftLineUpdate, 'draft', { flag: 'lineSaving' })),
    lineDelete: assisted(load(expApi.myReportDraftLineDelete, 'draft', { flag: 'loadingLineDelete' })),
    lineAttachAdd: assisted(
      load(expApi.myReportDraftLineAttachAdd, 'reportLineList', { flag: 'loadingLineAttachAdd' }),
    ),
    lineAttachDelete: assisted(
      load(expApi.myReportDraftLineAttachDelete, 'reportLineList', { flag: 'loadingLineAttachDelete' }),
    ),
    receiptListGet: assisted(
      load(expApi.myReportDraftReceiptListGet, 'receiptList', { flag: 'loadingReceiptListGet' }),
    ),
    receiptAdd: assisted(act(expApi.myReportDraftReceiptAdd, { flag: 'loadingReceiptAdd' })),
    receiptUpdate: assisted(act(expApi.myReportDraftReceiptUpdate, { flag: 'loadingReceiptUpdate' })),
    receiptDelete: assisted(
      act(expApi.myReportDraftReceiptDelete, { flag: 'loadingReceiptDelete', ...into('receipts') }),
    ),
    receiptsPutIntoReportDraft: assisted(
      act(expApi.myReportDraftReceiptsPutIntoReportDraft, {
        flag: 'loadingReceiptsPutIntoReportDraft',
        ...into('receipts'),
      }),
    ),
    scheduleUpdate: assisted(
      act(expApi.myReportDraftScheduleUpdate, { flag: 'loadingScheduleUpdate', ...into('schedule') }),
    ),
    scheduleGet: assisted(load(expApi.myReportDraftScheduleGet, 'schedule', { flag: 'loadingScheduleGet' })),
    auditCheck: assisted(load(expApi.myReportDraftAuditCheck, 'draft', { flag: 'loadingAuditCheck' })),
    save: assisted(load(expApi.myReportDraftSave, 'draft', { flag: 'saving', otherwise: {} })),
    close: assisted(act(expApi.myReportDraftClose, { flag: 'loadingClose' })),
    propertyColsGet: assisted(
      load(expApi.myReportDraftPropertyColsGet, 'propertyCols', {
        flag: 'loadingPropertyColsGet',
        also: 'expTypeId',
      }),
    ),
  },
});

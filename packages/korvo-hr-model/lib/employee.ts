import { act, defineModel, type Json, load, own, SUCCESS, succeeded } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';
import { nonSignedTree, tree } from './employeeTree';
import type { Employee } from './records/employee';
import type { EmployeeTree } from './records/tree';

const state = {
  employeeAbstract: null as Json,
  loadingEmployeeAbstract: false,
  employeeCountHolo: 0,
  loadingEmployeeCountHolo: false,
  employeeList: [] as Employee[],
  loadingEmployeeList: false,
  employeeHoloList: [] as Json[],
  loadingEmployeeHoloList: false,
  employeeColumnList: [] as Json[],
  loadingEmployeeColumnList: false,
  employeeGridStyle: null as Json,
  loadingEmployeeGridStyle: false,
  employeeEnosList: [] as Json[],
  loadingEmployeeEnosList: false,
  employeeTree: null as EmployeeTree | null,
  loadingEmployeeTree: false,
  nonSignedEmployeeTree: null as EmployeeTree | null,
  loadingNonSignedEmployeeTree: false,
  allEnoBasicList: [] as Json[],
  loadingAllEnoBasicList: false,
  allEnoOrgList: [] as Json[],
  loadingAllEnoOrgList: false,
  allEnoJobList: [] as Json[],
  loadingAllEnoJobList: false,
  allEnoPosList: [] as Json[],
  loadingAllEnoPosList: false,
  allEnoLabelList: [] as Json[],
  loadingAllEnoLabelList: false,
  allEnoLocList: [] as Json[],
  loadingAllEnoLocList: false,
  allEnoPayMethodList: [] as Json[],
  loadingAllEnoPayMethodList: false,
  employeeImporting: false,
  employeeImportingGskj: false,
  resignQueryResultSet: null as Json,
  resignQuerying: false,
  resignNewList: [] as Json[],
  loadingResignNewList: false,
  resignDetail: null as Json,
  loadingResignDetail: false,
  resignNotWriteOffListResultSet: null as Json,
  loadingResignNotWriteOffList: false,
  resignWriteOffListResultSet: null as Json,
  loadingResignWriteOffList: false,
  pageNewResultSet: null as Json,
  loadingPageNew: false,
  enrollingHandleCheckList: [] as Json[],
  loadingEnrollingHandleCheckList: false,
  resignHandleCheckList: [] as Json[],
  loadingResignHandleCheckList: false,
};

const checkListAsText = { sends: ({ checkList }: Json) => ({ checkList: JSON.stringify(checkList) }) };

export const employee = defineModel('employee', '雇员', {
  state,
  effects: {
    abstractGet: load(hrApi.employeeAbstractGet, 'employeeAbstract', 'loadingEmployeeAbstract'),
    countHolo: load(hrApi.employeeCountHolo, 'employeeCountHolo', 'loadingEmployeeCountHolo'),
    list: load(hrApi.employeeListGet, 'employeeList', 'loadingEmployeeList', {
      fields: 'sessionId treeId orgId includeSubOrg name pno effectDate',
    }),
    holoListGet: load(hrApi.employeeHoloListGet, 'employeeHoloList', 'loadingEmployeeHoloList'),
    columnListGet: load(hrApi.employeeColumnListGet, 'employeeColumnList', 'loadingEmployeeColumnList'),
    gridStyleGet: load(hrApi.employeeGridStyleGet, 'employeeGridStyle', 'loadingEmployeeGridStyle'),
    gridStyleUpdate: act(hrApi.employeeGridStyleUpdate),
    pageGet: act(hrApi.employeePageGet),
    enosList: own(
      'sessionId pidList',
      async ({ payload, call, put, settle }) => {
        const { sessionId, pidList } = payload;
        const data: Json[] = [];
        for (const pid of pidList) {
          const answer = await call(hrApi.employeeEnosGet, { sessionId, pid });
          if (!succeeded(answer)) return settle(answer);
          data.push(answer.data);
        }
        put({ type: 'updateState', payload: { employeeEnosList: data } });
        settle({ code: SUCCESS, description: '', data });
      },
      'loadingEmployeeEnosList',
    ),
    tree,
    nonSignedTree,
    allEnoBasicList: load(hrApi.employeeAllEnoBasicListGet, 'allEnoBasicList', 'loadingAllEnoBasicList'),
    allEnoOrgList: load(hrApi.employeeAllEnoOrgListGet, 'allEnoOrgList', 'loadingAllEnoOrgList'),
    allEnoJobList: load(hrApi.employeeAllEnoJobListGet, 'allEnoJobList', 'loadingAllEnoJobList'),
    allEnoPosList: load(hrApi.employeeAllEnoPosListGet, 'allEnoPosList', 'loadingAllEnoPosList'),
    allEnoLableList: load(hrApi.employeeAllEnoLableListGet, 'allEnoLabelList', 'loadingAllEnoLabelList'),
    allEnoLocList: load(hrApi.employeeAllEnoLocListGet, 'allEnoLocList', 'loadingAllEnoLocList'),
    allEnoPayMethodList: load(
      hrApi.employeeAllEnoPayMethodListGet,
      'allEnoPayMethodList',
      'loadingAllEnoPayMethodList',
    ),
    simpleRegister: act(hrApi.employeeSimpleRegister),
    register: act(hrApi.employeeRegister),
    delete: act(hrApi.employeeRegisterDelete),
    import: act(hrApi.employeeImport, 'employeeImporting'),
    importGskj: act(hrApi.employeeImportGskj, 'employeeImportingGskj'),
    joinInvite: act(hrApi.employeeJoinInvite),
    resignQuery: load(hrApi.employeeResignQuery, 'resignQueryResultSet', 'resignQuerying'),
    resignNewListGet: load(hrApi.employeeResignNewListGet, 'resignNewList', 'loadingResignNewList'),
    resignDetailGet: load(hrApi.employeeResignDetailGet, 'resignDetail', 'loadingResignDetail'),
    resignAdd: act(hrApi.employeeResignAdd),
    resignDelete: act(hrApi.employeeResignDelete),
    resignNotWriteOffListGet: load(
      hrApi.employeeResignNotWriteOffListGet,
      'resignNotWriteOffListResultSet',
      'loadingResignNotWriteOffList',
    ),
    resignWriteOffListGet: load(
      hrApi.employeeResignWriteOffListGet,
      'resignWriteOffListResultSet',
      'loadingResignWriteOffList',
    ),
    resignWriteOff: act(hrApi.employeeResignWriteOff),
    resignWriteOffCancel: act(hrApi.employeeResignWriteOffCancel),
    pageNewGet: load(hrApi.employeePageNewGet, 'pageNewResultSet', 'loadingPageNew'),
    enrollingHandleCheckListGet: load(
      basicApi.sysDomainOptionValueGet,
      'enrollingHandleCheckList',
      'loadingEnrollingHandleCheckList',
      { fields: 'sessionId', sends: () => ({ optionId: 'enrolling_handle_checklist' }) },
    ),
    enrollingCheckListUpdate: act(hrApi.employeeEnrollingCheckListUpdate, undefined, checkListAsText),
    resignHandleCheckListGet: load(
      basicApi.sysDomainOptionValueGet,
      'resignHandleCheckList',
      'loadingResignHandleCheckList',
      {
        fields: 'sessionId',
        sends: () => ({ optionId: 'resign_handle_checklist' }),
        store: (data) => ({
          type: 'updateState',
          payload: { resignHandleCheckList: typeof data === 'string' ? JSON.parse(data) : [] },
        }),
      },
    ),
    resignCheckListUpdate: act(hrApi.employeeResignCheckListUpdate, undefined, checkListAsText),
    export: act(hrApi.employeeExport),
  },
});

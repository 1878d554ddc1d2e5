import { act, defineModel, type Json, load, own, SUCCESS, succeeded } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';
import { nonSignedTree, tree } from './employeeTree';
import type { Employee } from './records/employee';
import type { EmployeeTree } from './records/tree';

const checkListAsText = { sends: ({ checkList }: Json) => ({ checkList: JSON.stringify(checkList) }) };

export const employee = defineModel('employee', '雇员', {
  state: {
    employeeAbstract: null as Json,
    employeeCountHolo: 0,
    employeeList: [] as Employee[],
    employeeHoloList: [] as Json[],
    employeeColumnList: [] as Json[],
    employeeGridStyle: null as Json,
    employeeEnosList: [] as Json[],
    employeeTree: null as EmployeeTree | null,
    nonSignedEmployeeTree: null as EmployeeTree | null,
    allEnoBasicList: [] as Json[],
    allEnoOrgList: [] as Json[],
    allEnoJobList: [] as Json[],
    allEnoPosList: [] as Json[],
    allEnoLabelList: [] as Json[],
    allEnoLocList: [] as Json[],
    allEnoPayMethodList: [] as Json[],
    resignQueryResultSet: null as Json,
    resignNewList: [] as Json[],
    resignDetail: null as Json,
    resignNotWriteOffListResultSet: null as Json,
    resignWriteOffListResultSet: null as Json,
    pageNewResultSet: null as Json,
    enrollingHandleCheckList: [] as Json[],
    resignHandleCheckList: [] as Json[],
  },
  effects: {
    abstractGet: load(hrApi.employeeAbstractGet, 'employeeAbstract'),
    countHolo: load(hrApi.employeeCountHolo, 'employeeCountHolo'),
    list: load(hrApi.employeeListGet, 'employeeList', {
      fields: 'sessionId treeId orgId includeSubOrg name pno effectDate',
    }),
    holoListGet: load(hrApi.employeeHoloListGet, 'employeeHoloList'),
    columnListGet: load(hrApi.employeeColumnListGet, 'employeeColumnList'),
    gridStyleGet: load(hrApi.employeeGridStyleGet, 'employeeGridStyle'),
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
      { flag: 'loadingEmployeeEnosList' },
    ),
    tree,
    nonSignedTree,
    allEnoBasicList: load(hrApi.employeeAllEnoBasicListGet, 'allEnoBasicList'),
    allEnoOrgList: load(hrApi.employeeAllEnoOrgListGet, 'allEnoOrgList'),
    allEnoJobList: load(hrApi.employeeAllEnoJobListGet, 'allEnoJobList'),
    allEnoPosList: load(hrApi.employeeAllEnoPosListGet, 'allEnoPosList'),
    allEnoLableList: load(hrApi.employeeAllEnoLableListGet, 'allEnoLabelList'),
    allEnoLocList: load(hrApi.employeeAllEnoLocListGet, 'allEnoLocList'),
    allEnoPayMethodList: load(hrApi.employeeAllEnoPayMethodListGet, 'allEnoPayMethodList'),
    simpleRegister: act(hrApi.employeeSimpleRegister),
    register: act(hrApi.employeeRegister),
    delete: act(hrApi.employeeRegisterDelete),
    import: act(hrApi.employeeImport, { flag: 'employeeImporting' }),
    importGskj: act(hrApi.employeeImportGskj, { flag: 'employeeImportingGskj' }),
    joinInvite: act(hrApi.employeeJoinInvite),
    resignQuery: load(hrApi.employeeResignQuery, 'resignQueryResultSet', { flag: 'resignQuerying' }),
    resignNewListGet: load(hrApi.employeeResignNewListGet, 'resignNewList'),
    resignDetailGet: load(hrApi.employeeResignDetailGet, 'resignDetail'),
    resignAdd: act(hrApi.employeeResignAdd),
    resignDelete: act(hrApi.employeeResignDelete),
    resignNotWriteOffListGet: load(hrApi.employeeResignNotWriteOffListGet, 'resignNotWriteOffListResultSet', {
      flag: 'loadingResignNotWriteOffList',
    }),
    resignWriteOffListGet: load(hrApi.employeeResignWriteOffListGet, 'resignWriteOffListResultSet', {
      flag: 'loadingResignWriteOffList',
    }),
    resignWriteOff: act(hrApi.employeeResignWriteOff),
    resignWriteOffCancel: act(hrApi.employeeResignWriteOffCancel),
    pageNewGet: load(hrApi.employeePageNewGet, 'pageNewResultSet', { flag: 'loadingPageNew' }),
    enrollingHandleCheckListGet: load(basicApi.sysDomainOptionValueGet, 'enrollingHandleCheckList', {
      fields: 'sessionId',
      sends: () => ({ optionId: 'enrolling_handle_checklist' }),
    }),
    enrollingCheckListUpdate: act(hrApi.employeeEnrollingCheckListUpdate, checkListAsText),
    resignHandleCheckListGet: load(basicApi.sysDomainOptionValueGet, 'resignHandleCheckList', {
      fields: 'sessionId',
      sends: () => ({ optionId: 'resign_handle_checklist' }),
      store: (data) => ({
        type: 'updateState',
        payload: { resignHandleCheckList: typeof data === 'string' ? JSON.parse(data) : [] },
      }),
    }),
    resignCheckListUpdate: act(hrApi.employeeResignCheckListUpdate, checkListAsText),
    export: act(hrApi.employeeExport),
  },
});

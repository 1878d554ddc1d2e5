import { act, type Json, load, type Operation, own, succeeded } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { CompanyUser } from '../records/system';

/** Reads the rows of a code table. When that fails, the list is emptied, so that no other table's rows stay. */
const loadRows = <F extends string>(operation: Operation, fields: F, key: string, flag: string) =>
  own(
    fields,
    async ({ put, call, settle }) => {
      const keep = (rows: Json) => put({ type: 'updateState', payload: { [key]: rows } });
      try {
        const answer = await call(operation);
        keep(succeeded(answer) ? answer.data : []);
        settle(answer);
      } catch (error) {
        keep([]);
        throw error;
      }
    },
    flag,
  );

/** Employee users, data tables with their columns, code tables with their rows, schools and majors. */
export const dictionary = {
  state: {
    userList: [] as CompanyUser[],
    loadingUserList: false,
    tableDetail: null as Json,
    loadingTableDetail: false,
    tableList: [] as Json[],
    loadingTableList: false,
    tableColumns: [] as Json[],
    loadingTableColumns: false,
    tablesColumns: [] as Json[],
    loadingTablesColumns: false,
    codeTableList: [] as Json[],
    loadingCodeTableList: false,
    codeTableDetail: null as Json,
    loadingCodeTableDetail: false,
    stdCodeRows: [] as Json[],
    loadingStdCodeRows: false,
    codeRows: null as Json[] | null,
    loadingCodeRows: false,
    stdCodeRowDetail: null as Json,
    loadingStdCodeRowDetail: false,
    codeRowDetail: null as Json,
    loadingCodeRowDetail: false,
    dataTableSetupSelectedTableTypeId: null as Json,
  },
  effects: {
    userList: load(basicApi.sysEmployeeUserListGet, 'userList', 'loadingUserList'),
    tableList: load(basicApi.sysTableListGet, 'tableList', 'loadingTableList'),
    tableDetail: load(basicApi.sysTableDetailGet, 'tableDetail', 'loadingTableDetail'),
    tableAdd: act(basicApi.sysTableAdd),
    tableDelete: act(basicApi.sysTableDelete),
    tableUpdate: act(basicApi.sysTableUpdate),
    tableColumns: load(basicApi.sysTableColumnsGet, 'tableColumns', 'loadingTableColumns'),
    tablesColumns: load(basicApi.sysTablesColumnsGet, 'tablesColumns', 'loadingTablesColumns'),
    tableColumnAdd: act(basicApi.sysColumnAdd),
    tableColumnDelete: act(basicApi.sysColumnDelete),
    tableColumnUpdate: act(basicApi.sysColumnUpdate),
    tableColumnDisplayIndexMove: act(basicApi.sysColumnDisplayIndexMove),
    codeTableList: load(basicApi.sysCodeTableListGet, 'codeTableList', 'loadingCodeTableList'),
    codeTableDetail: load(basicApi.sysTableDetailGet, 'codeTableDetail', 'loadingCodeTableDetail'),
    codeDisable: act(basicApi.sysCodeDisableSet),
    codeEnable: act(basicApi.sysCodeEnableSet),
    codeRows: loadRows(
      basicApi.sysCodeRowsGet,
      'sessionId tableName effectDate',
      'codeRows',
      'loadingCodeRows',
    ),
    codeRowDetail: load(basicApi.sysCodeRowGet, 'codeRowDetail', 'loadingCodeRowDetail'),
    codeRowAdd: act(basicApi.sysCodeRowAdd),
    codeRowDelete: act(basicApi.sysCodeRowDelete),
    codeRowUpdate: act(basicApi.sysCodeRowUpdate),
    codeVindexUpdate: act(basicApi.sysCodeVindexUpdate),
    codeDirVindexUpdate: act(basicApi.sysCodeDirVindexUpdate),
    codeSchoolDetailGet: act(basicApi.dicCodeSchoolDetailGet),
    codeSchoolAdd: act(basicApi.sysCodeSchoolAdd),
    codeSchoolUpdate: act(basicApi.sysCodeSchoolUpdate),
    codeMajorAdd: act(basicApi.sysCodeMajorAdd),
    codeMajorUpdate: act(basicApi.sysCodeMajorUpdate),
    codeRatingModelRateListGet: act(basicApi.sysCodeRatingModelRateListGet),
    stdCodeRows: loadRows(
      basicApi.sysStdCodeRowsGet,
      'sessionId tableName allRows effectDate',
      'stdCodeRows',
      'loadingStdCodeRows',
    ),
    stdCodeRowDetail: load(basicApi.sysStdCodeRowGet, 'stdCodeRowDetail', 'loadingStdCodeRowDetail'),
    stdCodeRowAdd: act(basicApi.sysCodeStdRowAdd),
    stdCodeRowUpdate: act(basicApi.sysCodeStdRowUpdate),
    codeRowsImport: act(basicApi.sysCodeRowsImport),
  },
};

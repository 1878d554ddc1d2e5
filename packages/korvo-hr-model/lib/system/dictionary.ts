import { act, type Effect, type Json, load, type Operation, succeeded } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { CompanyUser } from '../records/system';

/** Reads the rows of a code table. When that fails, the list is emptied, so that no other table's rows stay. */
const loadRows = <F extends string, K extends string>(
  operation: Operation<F>,
  key: K,
): Effect<F, K, undefined> => ({
  fields: operation.fields,
  key,
  flag: undefined,
  async run({ put, call, settle }) {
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
});

/** Employee users, data tables with their columns, code tables with their rows, schools and majors. */
export const dictionary = {
  state: {
    userList: [] as CompanyUser[],
    tableDetail: null as Json,
    tableList: [] as Json[],
    tableColumns: [] as Json[],
    tablesColumns: [] as Json[],
    codeTableList: [] as Json[],
    codeTableDetail: null as Json,
    stdCodeRows: [] as Json[],
    codeRows: null as Json[] | null,
    stdCodeRowDetail: null as Json,
    codeRowDetail: null as Json,
    dataTableSetupSelectedTableTypeId: null as Json,
  },
  effects: {
    userList: load(basicApi.sysEmployeeUserListGet, 'userList'),
    tableList: load(basicApi.sysTableListGet, 'tableList'),
    tableDetail: load(basicApi.sysTableDetailGet, 'tableDetail'),
    tableAdd: act(basicApi.sysTableAdd),
    tableDelete: act(basicApi.sysTableDelete),
    tableUpdate: act(basicApi.sysTableUpdate),
    tableColumns: load(basicApi.sysTableColumnsGet, 'tableColumns'),
    tablesColumns: load(basicApi.sysTablesColumnsGet, 'tablesColumns'),
    tableColumnAdd: act(basicApi.sysColumnAdd),
    tableColumnDelete: act(basicApi.sysColumnDelete),
    tableColumnUpdate: act(basicApi.sysColumnUpdate),
    tableColumnDisplayIndexMove: act(basicApi.sysColumnDisplayIndexMove),
    codeTableList: load(basicApi.sysCodeTableListGet, 'codeTableList'),
    codeTableDetail: load(basicApi.sysTableDetailGet, 'codeTableDetail'),
    codeDisable: act(basicApi.sysCodeDisableSet),
    codeEnable: act(basicApi.sysCodeEnableSet),
    codeRows: loadRows(basicApi.sysCodeRowsGet, 'codeRows'),
    codeRowDetail: load(basicApi.sysCodeRowGet, 'codeRowDetail'),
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
    stdCodeRows: loadRows(basicApi.sysStdCodeRowsGet, 'stdCodeRows'),
    stdCodeRowDetail: load(basicApi.sysStdCodeRowGet, 'stdCodeRowDetail'),
    stdCodeRowAdd: act(basicApi.sysCodeStdRowAdd),
    stdCodeRowUpdate: act(basicApi.sysCodeStdRowUpdate),
    codeRowsImport: act(basicApi.sysCodeRowsImport),
  },
};

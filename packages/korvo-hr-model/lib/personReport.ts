import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';

/** The segments of a report are rows of a code table. */
const segmentTable = { tableName: 'code_report_segment' };

const segmentValues = (segment: Json) =>
  ['type', 'name', 'min', 'max'].map((fieldName) => ({ fieldName, value: segment?.[fieldName] }));

export const personReport = defineModel('personReport', '人员管理报表', {
  state: {
    groupFieldList: [] as Json[],
    orgGroupCount: null as Json,
    segmentGroupCount: null as Json,
    groupCount: null as Json,
    orgDismissalCount: null as Json,
    statusCount: null as Json,
    workChangeEnos: [] as Json[],
    orgCountChange: null as Json,
    segmentList: [] as Json[],
  },
  effects: {
    groupFieldListGet: load(hrApi.employeeReportGroupFieldListGet, 'groupFieldList'),
    orgGroupCountGet: load(hrApi.employeeReportOrgGroupCountGet, 'orgGroupCount'),
    segmentGroupCountGet: load(hrApi.employeeReportSegmentGroupCountGet, 'segmentGroupCount'),
    groupCountGet: load(hrApi.employeeReportGroupCountGet, 'groupCount'),
    orgDismissalCountGet: load(hrApi.employeeReportOrgDismissalCountGet, 'orgDismissalCount'),
    statusCountGet: load(hrApi.employeeReportStatusCountGet, 'statusCount'),
    workChangeEnosGet: load(hrApi.employeeReportWorkChangeEnosGet, 'workChangeEnos'),
    orgCountChangeGet: load(hrApi.employeeReportOrgCountChangeGet, 'orgCountChange'),
    segmentListGet: load(basicApi.sysCodeRowsGet, 'segmentList', {
      fields: 'sessionId effectDate',
      sends: () => segmentTable,
    }),
    segmentAdd: act(basicApi.sysCodeRowAdd, {
      flag: 'segmentAdding',
      fields: 'sessionId segment',
      sends: ({ segment }) => ({ ...segmentTable, values: segmentValues(segment) }),
    }),
    segmentDelete: act(basicApi.sysCodeRowDelete, {
      flag: 'segmentDeleting',
      fields: 'sessionId id',
      sends: () => segmentTable,
    }),
  },
});

import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';

const state = {
  groupFieldList: [] as Json[],
  loadingGroupFieldList: false,
  orgGroupCount: null as Json,
  loadingOrgGroupCount: false,
  segmentGroupCount: null as Json,
  loadingSegmentGroupCount: false,
  groupCount: null as Json,
  loadingGroupCount: false,
  orgDismissalCount: null as Json,
  loadingOrgDismissalCount: false,
  statusCount: null as Json,
  loadingStatusCount: false,
  workChangeEnos: [] as Json[],
  loadingWorkChangeEnos: false,
  orgCountChange: null as Json,
  loadingOrgCountChange: false,
  segmentList: [] as Json[],
  loadingSegmentList: false,
  segmentAdding: false,
  segmentDeleting: false,
};

/** The segments of a report are rows of a code table. */
const segmentTable = { tableName: 'code_report_segment' };

const segmentValues = (segment: Json = {}) =>
  ['type', 'name', 'min', 'max'].map((fieldName) => ({ fieldName, value: segment[fieldName] }));

export const personReport = defineModel('personReport', '人员管理报表', {
  state,
  effects: {
    groupFieldListGet: load(hrApi.employeeReportGroupFieldListGet, 'groupFieldList', 'loadingGroupFieldList'),
    orgGroupCountGet: load(hrApi.employeeReportOrgGroupCountGet, 'orgGroupCount', 'loadingOrgGroupCount'),
    segmentGroupCountGet: load(
      hrApi.employeeReportSegmentGroupCountGet,
      'segmentGroupCount',
      'loadingSegmentGroupCount',
    ),
    groupCountGet: load(hrApi.employeeReportGroupCountGet, 'groupCount', 'loadingGroupCount'),
    orgDismissalCountGet: load(
      hrApi.employeeReportOrgDismissalCountGet,
      'orgDismissalCount',
      'loadingOrgDismissalCount',
    ),
    statusCountGet: load(hrApi.employeeReportStatusCountGet, 'statusCount', 'loadingStatusCount'),
    workChangeEnosGet: load(hrApi.employeeReportWorkChangeEnosGet, 'workChangeEnos', 'loadingWorkChangeEnos'),
    orgCountChangeGet: load(hrApi.employeeReportOrgCountChangeGet, 'orgCountChange', 'loadingOrgCountChange'),
    segmentListGet: load(basicApi.sysCodeRowsGet, 'segmentList', 'loadingSegmentList', {
      fields: 'sessionId effectDate',
      sends: () => segmentTable,
    }),
    segmentAdd: act(basicApi.sysCodeRowAdd, 'segmentAdding', {
      fields: 'sessionId segment',
      sends: ({ segment }) => ({ ...segmentTable, values: segmentValues(segment) }),
    }),
    segmentDelete: act(basicApi.sysCodeRowDelete, 'segmentDeleting', {
      fields: 'sessionId id',
      sends: () => segmentTable,
    }),
  },
});

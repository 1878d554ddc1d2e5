import { absent, act, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

/** The dictionaries are the same for everybody: the service wants no session for them. */
const unsent = { fields: 'sessionId' } as const;

/** Approvers, join applications, labels, the audit log, content types, templates, ratings and modules. */
export const administration = {
  state: {
    labelList: [] as Json[],
    auditLog: [] as Json[],
    auditLogDetail: null as Json,
    contentTypeList: [] as Json[],
    contentTypeDetail: null as Json,
    profileTemplateList: [] as Json[],
    profileTemplateDetail: null as Json,
    profileTemplateObjectProfileTemplate: null as Json,
    ratingModelList: [] as Json[],
    ratingModelDetail: null as Json,
    payAskApprovers: [] as Json[],
    companyUserApplications: [] as Json[],
    salaryRatifyColumnList: [] as Json[],
    salaryRatifyColumnsForSelectIn: [] as Json[],
    dicModules: [] as Json[],
    dicModuleNodes: [] as Json[],
  },
  effects: {
    payAskApproversGet: load(absent('afStepApproversUserIDGet'), 'payAskApprovers'),
    payAskApproversUserIDUpdate: act(absent('afStepApproversUserIDUpdate', 'userIdList')),
    companyUserApplicationsGet: load(absent('sysCompanyUserApplicationsGet'), 'companyUserApplications'),
    companyUserApplicationAccept: act(basicApi.sysCompanyUserApplicationAccept),
    companyUserApplicationRefuse: act(absent('sysCompanyUserApplicationRefuse', 'recId')),
    labelListGet: load(basicApi.sysLabelListGet, 'labelList'),
    labelAdd: act(basicApi.sysLabelAdd),
    labelDelete: act(basicApi.sysLabelDelete),
    auditLogGet: load(basicApi.auditLogAuditLogGet, 'auditLog'),
    auditLogDetailGet: load(basicApi.auditLogAuditLogDetailGet, 'auditLogDetail'),
    auditLogDelete: act(basicApi.auditLogAuditLogDelete),
    contentTypeListGet: load(basicApi.contentTypeListGet, 'contentTypeList'),
    contentTypeDetailGet: load(basicApi.contentTypeDetailGet, 'contentTypeDetail'),
    contentTypeStartUse: act(basicApi.contentTypeStartUse),
    contentTypeEndUse: act(basicApi.contentTypeEndUse),
    contentTypeAdd: act(basicApi.contentTypeAdd),
    contentTypeUpdate: act(basicApi.contentTypeUpdate),
    contentTypeDelete: act(basicApi.contentTypeDelete),
    profileTemplateListGet: load(absent('profileTemplateListGet'), 'profileTemplateList'),
    profileTemplateDetailGet: load(
      absent('profileTemplateDetailGet', 'profTemplateId'),
      'profileTemplateDetail',
    ),
    profileTemplateObjectProfileTemplateGet: load(
      absent('profileTemplateObjectProfileTemplateGet', 'objectTypeId effectDate'),
      'profileTemplateObjectProfileTemplate',
    ),
    profileTemplateAdd: act(absent('profileTemplateAdd', 'profTemplate')),
    profileTemplateUpdate: act(absent('profileTemplateUpdate', 'profTemplate')),
    profileTemplateDelete: act(absent('profileTemplateDelete', 'profTemplateId')),
    ratingModelListGet: load(basicApi.sysCodeRatingModelListGet, 'ratingModelList'),
    ratingModelDetailGet: load(basicApi.sysCodeRatingModelDetailGet, 'ratingModelDetail'),
    ratingModelAdd: act(basicApi.sysCodeRatingModelAdd),
    ratingModelUpdate: act(basicApi.sysCodeRatingModelUpdate),
    ratingModelDelete: act(basicApi.sysCodeRatingModelDelete),
    salaryRatifyColumnListGet: load(basicApi.sysSalaryRatifyColumnListGet, 'salaryRatifyColumnList'),
    salaryRatifyColumnsForSelectIn: load(
      basicApi.sysSalaryRatifyColumnsForSelectIn,
      'salaryRatifyColumnsForSelectIn',
    ),
    salaryRatifyColumnAdd: act(basicApi.sysSalaryRatifyColumnAdd),
    salaryRatifyColumnDelete: act(basicApi.sysSalaryRatifyColumnDelete),
    salaryRatifyColumnConceptNameUpdate: act(basicApi.sysSalaryRatifyColumnConceptNameUpdate),
    dicModulesGet: load(basicApi.sysDicModulesGet, 'dicModules', unsent),
    dicModuleNodesGet: load(basicApi.sysDicModuleNodesGet, 'dicModuleNodes', unsent),
  },
};

import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, expApi } from '@vorund/korvo-ws-api';
import type { ExpenseType } from './records/expenseType';
import type { PropertyCell, PropertyColumn } from './records/property';

export const expenseSetup = defineModel('expenseSetup', '费用设置', {
  state: {
    loadingPropertyBatchSave: true,
    loadingRegionTierDefList: true,
    propertyCalculate: [] as PropertyCell[],
    propertyColsList: [] as PropertyColumn[],
    propertyFromulaList: null as Json,
    groupList: [] as Json[],
    expTypeList: [] as ExpenseType[],
    expTypeData: {} as ExpenseType,
    reporterList: [] as Json[],
    regionTierDefList: [] as Json[],
  },
  effects: {
    propertyColsGet: load(expApi.expenseSetupPropertyColsGet, 'propertyColsList', {
      flag: 'loadingPropertyColsGet',
    }),
    propertyColAdd: act(expApi.expenseSetupPropertyColAdd),
    propertyColUpdate: act(expApi.expenseSetupPropertyColUpdate, { flag: 'loadingPropertyColsUpdate' }),
    propertyColDelete: act(expApi.expenseSetupPropertyColDelete),
    propertySave: act(expApi.expenseSetupPropertySave, { flag: 'loadingPropertySave' }),
    propertyBatchSave: act(expApi.expenseSetupPropertyBatchSave, { flag: 'loadingPropertyBatchSave' }),
    propertyFormulaGet: load(expApi.expenseSetupPropertyFormulaGet, 'propertyFromulaList', {
      flag: 'loadingPropertyFromulaGet',
    }),
    propertyFormulaUpdate: act(expApi.expenseSetupPropertyFormulaUpdate, {
      flag: 'loadingPropertyFromulaUpdate',
    }),
    regionTierDefListGet: load(expApi.expenseSetupRegionTierDefListGet, 'regionTierDefList'),
    regionTierDefUpdate: act(expApi.expenseSetupRegionTierDefUpdate),
    groupListGet: load(expApi.expenseSetupGroupListGet, 'groupList', { flag: 'loadingGroupGet' }),
    groupAdd: act(expApi.expenseSetupGroupAdd, { flag: 'loadingGroupAdd' }),
    groupUpdate: act(expApi.expenseSetupGroupUpdate, { flag: 'loadingGroupUpdate' }),
    groupDelete: act(expApi.expenseSetupGroupDelete, { flag: 'loadingGroupDelete' }),
    reportersGet: load(expApi.expenseSetupReportersGet, 'reporterList', { flag: 'loadingReportersGet' }),
    reportersAdd: act(expApi.expenseSetupReportersAdd, { flag: 'loadingReportersAdd' }),
    reporterUpdate: act(expApi.expenseSetupReporterUpdate, { flag: 'loadingReportersUpdate' }),
    reportersDelete: act(expApi.expenseSetupReportersDelete, { flag: 'loadingReportersDelete' }),
    expTypeListGet: load(expApi.expenseSetupExpTypeListGet, 'expTypeList', { flag: 'loadingExpTypeListGet' }),
    expTypeGet: load(expApi.expenseSetupExpTypeGet, 'expTypeData', { flag: 'loadingExpTypeGet' }),
    expTypeAdd: act(expApi.expenseSetupExpTypeAdd, { flag: 'loadingExpTypeAdd' }),
    expTypeUpdate: act(expApi.expenseSetupExpTypeUpdate, { flag: 'loadingExpTypeUpdate' }),
    expTypeDelete: act(expApi.expenseSetupExpTypeDelete, { flag: 'loadingExpTypeDelete' }),
    expTypeBatchDelete: act(expApi.expenseSetupExpTypeBatchDelete, { flag: 'loadingExpTypeBatchDelete' }),
    codeDisableSet: act(basicApi.sysCodeDisableSet, { flag: 'loadingCodeDisableSet' }),
    codeEnableSet: act(basicApi.sysCodeEnableSet, { flag: 'loadingCodeEnableSet' }),
    propertyFormulaCalculate: load(expApi.expenseSetupPropertyFormulaCalculate, 'propertyCalculate', {
      flag: 'loadingCalculate',
    }),
  },
});

/*
 * Holds what a company configures for its expenses: attribution columns and their formulas, region
 * tiers, groups, reporters and expense types. Reads put their answers under the state key they
 * name, while changes go through `act` without such a key. Two operations, the switching of codes
 * on and off, go to the basic service instead of the expense service.
 */
import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, expApi } from '@vorund/korvo-ws-api';
import type { ExpenseType } from './records/expenseType';
import type { PropertyCell, PropertyColumn } from './records/property';

/**
 * The two loading flags in the state start as true, so a screen finds them on before the first
 * request. Flag and state names don't always follow the effect: `propertyFormulaGet` fills
 * `propertyFromulaList` under `loadingPropertyFromulaGet`, and `reporterUpdate` uses
 * `loadingReportersUpdate`. A rename must therefore cover these strings and their readers
 * together. `propertyFromulaList` starts as null, unlike the lists beside it, and `expTypeData` as
 * an empty object whose `id` is still undefined.
 */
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
  flags: 'effect',
  effects: {
    propertyColsGet: load(expApi.expenseSetupPropertyColsGet, 'propertyColsList'),
    propertyColAdd: act(expApi.expenseSetupPropertyColAdd, { flag: false }),
    propertyColUpdate: act(expApi.expenseSetupPropertyColUpdate, { flag: 'loadingPropertyColsUpdate' }),
    propertyColDelete: act(expApi.expenseSetupPropertyColDelete, { flag: false }),
    propertySave: act(expApi.expenseSetupPropertySave),
    propertyBatchSave: act(expApi.expenseSetupPropertyBatchSave),
    propertyFormulaGet: load(expApi.expenseSetupPropertyFormulaGet, 'propertyFromulaList', {
      flag: 'loadingPropertyFromulaGet',
    }),
    propertyFormulaUpdate: act(expApi.expenseSetupPropertyFormulaUpdate, {
      flag: 'loadingPropertyFromulaUpdate',
    }),
    regionTierDefListGet: load(expApi.expenseSetupRegionTierDefListGet, 'regionTierDefList', {
      flag: 'loadingRegionTierDefList',
    }),
    regionTierDefUpdate: act(expApi.expenseSetupRegionTierDefUpdate, { flag: false }),
    groupListGet: load(expApi.expenseSetupGroupListGet, 'groupList', { flag: 'loadingGroupGet' }),
    groupAdd: act(expApi.expenseSetupGroupAdd),
    groupUpdate: act(expApi.expenseSetupGroupUpdate),
    groupDelete: act(expApi.expenseSetupGroupDelete),
    reportersGet: load(expApi.expenseSetupReportersGet, 'reporterList'),
    reportersAdd: act(expApi.expenseSetupReportersAdd),
    reporterUpdate: act(expApi.expenseSetupReporterUpdate, { flag: 'loadingReportersUpdate' }),
    reportersDelete: act(expApi.expenseSetupReportersDelete),
    expTypeListGet: load(expApi.expenseSetupExpTypeListGet, 'expTypeList'),
    expTypeGet: load(expApi.expenseSetupExpTypeGet, 'expTypeData'),
    expTypeAdd: act(expApi.expenseSetupExpTypeAdd),
    expTypeUpdate: act(expApi.expenseSetupExpTypeUpdate),
    expTypeDelete: act(expApi.expenseSetupExpTypeDelete),
    expTypeBatchDelete: act(expApi.expenseSetupExpTypeBatchDelete),
    codeDisableSet: act(basicApi.sysCodeDisableSet),
    codeEnableSet: act(basicApi.sysCodeEnableSet),
    propertyFormulaCalculate: load(expApi.expenseSetupPropertyFormulaCalculate, 'propertyCalculate', {
      flag: 'loadingCalculate',
    }),
  },
});

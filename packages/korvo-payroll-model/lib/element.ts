import { absent, act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, payrollApi } from '@vorund/korvo-ws-api';
import type { ElementVariable, PayElement, Pipe } from './records/paySheet';

const state = {
  loadingElement: false,
  elementList: [] as PayElement[],
  elementBasic: {} as Partial<PayElement>,
  elementVars: [] as ElementVariable[],
  elementPipes: [] as Pipe[],
  elementVarsToSelectList: [] as ElementVariable[],
  elementPipeDetail: null as Json,
  elementBaseClassList: [] as Json[],
  elementClassList: [] as Json[],
  loadingElementAdd: false,
  loadingElementList: false,
  loadingElementUpdate: false,
  loadingElementVarsGet: false,
  loadingElementPipesGet: false,
  loadingElementVarUpdate: false,
  loadingElementVarDelete: false,
  loadingElementVarsToSelectGet: false,
  loadingElementBaseClassListGet: false,
  loadingElementClassListGet: false,
};

export const element = defineModel('element', '元素设置', {
  state,
  effects: {
    listGet: load(payrollApi.elementListGet, 'elementList', 'loadingElementList', { also: 'effectDate' }),
    listGetByProc: load(payrollApi.elementListGetByProc, 'elementList', 'loadingElementListGetByProc', {
      also: 'effectDate',
    }),
    get: load(payrollApi.elementGet, 'elementBasic', 'loadingElement'),
    add: act(payrollApi.elementAdd, 'loadingElementAdd'),
    varsToSelectGet: load(
      payrollApi.elementVarsToSelectGet,
      'elementVarsToSelectList',
      'loadingElementVarsToSelectGet',
      {
        store: (variables: ElementVariable[]) => ({
          type: 'updateState',
          payload: { elementVarsToSelectList: variables.filter(({ isCandidate }) => isCandidate === 1) },
        }),
      },
    ),
    update: act(payrollApi.elementUpdate, 'loadingElementUpdate'),
    delete: act(payrollApi.elementDelete, 'loadingElementDelete'),
    rename: act(payrollApi.elementRename, 'loadingElementRename'),
    varsGet: load(payrollApi.elementVarsGet, 'elementVars', 'loadingElementVarsGet'),
    varAdd: act(payrollApi.elementVarAdd, 'loadingElementVarAdd'),
    varUpdate: act(payrollApi.elementVarUpdate, 'loadingElementVarUpdate'),
    varDelete: act(payrollApi.elementVarDelete, 'loadingElementVarDelete'),
    varRename: act(payrollApi.elementVarRename, 'loadingElementVarRename'),
    pipesGet: load(payrollApi.elementPipesGet, 'elementPipes', 'loadingElementPipesGet'),
    pipeDetailGet: load(payrollApi.elementPipeDetailGet, 'elementPipeDetail', 'loadingElementPipeDetailGet'),
    pipeAdd: act(payrollApi.elementPipeAdd, 'loadingElementPipeAdd'),
    pipeUpdate: act(payrollApi.elementPipeUpdate, 'loadingElementPipeUpdate'),
    pipeFormulaUpdate: act(payrollApi.elementPipeFormulaUpdate, 'loadingElementPipeFormulaUpdate'),
    pipeDelete: act(payrollApi.elementPipeDelete, 'loadingElementPipeDelete'),
    pipeDefaultsUpdate: act(payrollApi.elementPipeDefaultsUpdate, 'loadingElementPipeDefaultsUpdate'),
    pipeDefaultsGet: act(payrollApi.elementPipeDefaultsGet, 'loadingElementPipeDefaultsGet'),
    prorationsGet: act(payrollApi.elementProrationsGet, 'loadingElementProrationsGete'),
    prorationAdd: act(payrollApi.elementProrationAdd, 'loadingElementProrationAdd'),
    prorationDelete: act(payrollApi.elementProrationDelete, 'loadingElementProrationDelete'),
    setElementsGet: act(absent('elementSetElementsGet', 'setId effectDate'), 'loadingElementSetElementsGet'),
    baseClassListGet: load(
      payrollApi.elementBaseClassListGet,
      'elementBaseClassList',
      'loadingElementBaseClassListGet',
    ),
    classListGet: load(payrollApi.elementClassListGet, 'elementClassList', 'loadingElementClassListGet'),
    sysDicCodeTableListGet: act(basicApi.sysDicCodeTableListGet, 'loadingElementSysDicCodeTableListGet'),
  },
});

import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

const state = {
  listCodeIdNames: [] as Json[],
};

const dated = { also: 'effectDate' } as const;

export const sys = defineModel('sys', '系统', {
  state,
  effects: {
    opionValueSet: act(basicApi.sysOpionValueSet, 'loadingSysOpionValueSet', dated),
    optionValueGet: act(basicApi.sysOptionValueGet, 'loadingSysOptionValueGet', dated),
    domainOptionValueSet: act(basicApi.sysDomainOptionValueSet, 'loadingSysDomainOptionValueSet', dated),
    domainOptionValueGet: act(basicApi.sysDomainOptionValueGet, 'loadingSysDomainOptionValueGet', dated),
    listCodeIdName: load(basicApi.sysListCodeIdName, 'listCodeIdNames', 'loadingSysListCodeIdName'),
    tableColumnsGet: load(basicApi.sysTableColumnsGet, 'listCodeIdNames', 'loadingSysTableColumnsGet', {
      also: 'filter',
    }),
    userCookiesGet: act(basicApi.sysUserCookiesGet, 'loadingSysUserCookiesGet'),
    userCookiesSet: act(basicApi.sysUserCookiesSet, 'loadingSysUserCookiesSet'),
  },
});

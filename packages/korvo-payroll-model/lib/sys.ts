/*
 * Binds the calls for option values, code lists and user cookies to effects. `listCodeIdName` and
 * `tableColumnsGet` share the state key `listCodeIdNames`, so the later answer takes the place of
 * the earlier.
 */
import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

/**
 * `as const` keeps the literal type 'effectDate', which would widen to string otherwise.
 */
const dated = { also: 'effectDate' } as const;

export const sys = defineModel('sys', '系统', {
  state: {
    listCodeIdNames: [] as Json[],
  },
  flags: 'model',
  lateFlags: true,
  effects: {
    opionValueSet: act(basicApi.sysOpionValueSet, dated),
    optionValueGet: act(basicApi.sysOptionValueGet, dated),
    domainOptionValueSet: act(basicApi.sysDomainOptionValueSet, dated),
    domainOptionValueGet: act(basicApi.sysDomainOptionValueGet, dated),
    listCodeIdName: load(basicApi.sysListCodeIdName, 'listCodeIdNames'),
    tableColumnsGet: load(basicApi.sysTableColumnsGet, 'listCodeIdNames', { also: 'filter' }),
    userCookiesGet: act(basicApi.sysUserCookiesGet),
    userCookiesSet: act(basicApi.sysUserCookiesSet),
  },
});

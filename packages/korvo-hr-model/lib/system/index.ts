/*
 * Assembles the 'system' model from five parts by spreading their state and effects into one flat
 * object each, so a name found in two parts takes the later part's entry. The reducers belong to
 * the options: two replace a single key, and the third takes in a whole batch. The effects in the
 * options part reach them by type through `put`.
 */
import { defineModel, type Json } from '@vorund/korvo-util';
import { administration } from './administration';
import { company } from './company';
import { dictionary } from './dictionary';
import { options } from './options';
import { roles } from './roles';

/** Keeps the record itself when nothing is laid over it, so that what shows it is not drawn again. */
const overlay = (values: Record<string, Json>, more: Record<string, Json> = {}) =>
  Object.keys(more).length > 0 ? { ...values, ...more } : values;

export const system = defineModel('system', '系统', {
  state: { ...dictionary.state, ...company.state, ...roles.state, ...options.state, ...administration.state },
  reducers: {
    updateDomainOptions: (state, { payload: { key, value } = {} }) => ({
      ...state,
      domainOptions: { ...state.domainOptions, [key]: value },
    }),
    updateSysOptions: (state, { payload: { key, value } = {} }) => ({
      ...state,
      sysOptions: { ...state.sysOptions, [key]: value },
    }),
    // Maps missing from the payload leave the stored ones as they are, whereas defaultPaySheet is
    // replaced as given.
    mergeOptions: (state, { payload: { domainOptions, sysOptions, defaultPaySheet } = {} }) => ({
      ...state,
      domainOptions: overlay(state.domainOptions, domainOptions),
      sysOptions: overlay(state.sysOptions, sysOptions),
      defaultPaySheet,
    }),
  },
  effects: {
    ...dictionary.effects,
    ...company.effects,
    ...roles.effects,
    ...options.effects,
    ...administration.effects,
  },
});

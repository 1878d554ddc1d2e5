/*
 * Keeps a company's expense figures for a year; `info` names both the effect and the state it
 * fills.
 */
import { defineModel, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { YearFigures } from './records/monitor';

export const monitor = defineModel('monitor', '监控', {
  state: {
    info: {} as YearFigures,
  },
  effects: {
    info: load(expApi.monitorInfo, 'info'),
  },
});

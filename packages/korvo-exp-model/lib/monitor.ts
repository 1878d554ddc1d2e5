import { defineModel, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { YearFigures } from './records/monitor';

const state = {
  loadingInfo: false,
  info: {} as YearFigures,
};

export const monitor = defineModel('monitor', '监控', {
  state,
  effects: {
    info: load(expApi.monitorInfo, 'info', 'loadingInfo'),
  },
});

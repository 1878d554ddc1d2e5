import { act, defineModel } from '@vorund/korvo-util';
import { pmApi } from '@vorund/korvo-ws-api';

export const tiki = defineModel('tiki', 'tiki', {
  state: {},
  effects: {
    trackerFieldQuery: act(pmApi.platform_tikiTrackerFieldQuery),
    trackerItemAdd: act(pmApi.platform_tikiTrackerItemAdd),
  },
});

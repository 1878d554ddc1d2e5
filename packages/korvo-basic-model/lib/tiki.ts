import { act, defineModel, type Id } from '@vorund/korvo-util';
import { pmApi } from '@vorund/korvo-ws-api';

/** What the makers want to know with a message. */
export interface TrackerField {
  fieldId: Id;
  name?: string;
  /** 1 where it cannot be left out. */
  isMandatory?: number;
}

export const tiki = defineModel('tiki', 'tiki', {
  state: {},
  effects: {
    trackerFieldQuery: act(pmApi.platform_tikiTrackerFieldQuery),
    trackerItemAdd: act(pmApi.platform_tikiTrackerItemAdd),
  },
});

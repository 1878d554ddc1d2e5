import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { ProfileContent } from './records/profile';

const state = {
  profile: null as Json,
  loadingProfile: false,
  /** Screens fill these two. */
  profiles: [] as ProfileContent[],
  loadingProfiles: false,
  contentUpdating: false,
  contentDeleting: false,
};

export const profile = defineModel('profile', '描述', {
  state,
  effects: {
    get: load(basicApi.profileGet, 'profile', 'loadingProfile'),
    contentUpdate: act(basicApi.profileContentUpdate, 'contentUpdating'),
    contentDelete: act(basicApi.profileContentDelete, 'contentDeleting'),
  },
});

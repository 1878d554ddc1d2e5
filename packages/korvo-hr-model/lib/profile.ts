import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { ProfileContent } from './records/profile';

export const profile = defineModel('profile', '描述', {
  state: {
    profile: null as Json,
    /** Screens fill these two. */
    profiles: [] as ProfileContent[],
    loadingProfiles: false,
  },
  effects: {
    get: load(basicApi.profileGet, 'profile'),
    contentUpdate: act(basicApi.profileContentUpdate, { flag: 'contentUpdating' }),
    contentDelete: act(basicApi.profileContentDelete, { flag: 'contentDeleting' }),
  },
});

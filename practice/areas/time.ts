import type { timeApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { TIME_TYPES } from '../world/timeTypes';

export const time = play<typeof timeApi>({
  timeSetupTimeTypeListGet: () => TIME_TYPES,
});

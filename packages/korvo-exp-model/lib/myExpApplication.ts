/*
 * Sends a person's own applications for cash advances and travel, and reads them back. The two
 * kinds are kept apart: `expCashAdvanceGet` fills `expCashAdvance`, while `detailGet` fills
 * `myDetail` with a travel application.
 */
import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { TravelApplication } from './records/application';

export const myExpApplication = defineModel('myExpApplication', '我的申请', {
  state: {
    expCashAdvance: null as Json,
    myDetail: null as TravelApplication | null,
  },
  flags: 'effect',
  effects: {
    expCashAdvanceApply: act(expApi.myExpApplicationExpCashAdvanceApply),
    expCashAdvanceGet: load(expApi.myExpApplicationExpCashAdvanceGet, 'expCashAdvance'),
    travelApply: act(expApi.myExpApplicationTravelApply),
    detailGet: load(expApi.myExpApplicationDetailGet, 'myDetail', { flag: 'loadingMyDetail' }),
  },
});

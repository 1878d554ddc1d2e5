import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { TravelApplication } from './records/application';

const state = {
  loadingExpCashAdvanceApply: false,
  loadingExpCashAdvanceGet: false,
  expCashAdvance: null as Json,
  loadingTravelApply: false,
  loadingMyDetail: false,
  myDetail: null as TravelApplication | null,
};

export const myExpApplication = defineModel('myExpApplication', '我的申请', {
  state,
  effects: {
    expCashAdvanceApply: act(expApi.myExpApplicationExpCashAdvanceApply, 'loadingExpCashAdvanceApply'),
    expCashAdvanceGet: load(
      expApi.myExpApplicationExpCashAdvanceGet,
      'expCashAdvance',
      'loadingExpCashAdvanceGet',
    ),
    travelApply: act(expApi.myExpApplicationTravelApply, 'loadingTravelApply'),
    detailGet: load(expApi.myExpApplicationDetailGet, 'myDetail', 'loadingMyDetail'),
  },
});

import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  loadingMyTimeAskSubmit: false,
  loadingMyTimeAskDeny: false,
  loadingMyTimeAskApprove: false,
  loadingMyTimeAskApproveAndForward: false,
  loadingMyTimeAskWorkGroupGet: false,
  loadingMyTimeAskShiftGet: false,
};

export const myTimeAsk = defineModel('myTimeAsk', '我的时间申请', {
  state: state as typeof state & { loadingMyTimeAskCancel?: boolean },
  clear: false,
  effects: {
    submit: act(timeApi.myTimeAskSubmit, 'loadingMyTimeAskSubmit'),
    deny: act(timeApi.myTimeAskDeny, 'loadingMyTimeAskDeny'),
    approve: act(timeApi.myTimeAskApprove, 'loadingMyTimeAskApprove'),
    approveAndForward: act(timeApi.myTimeAskApproveAndForward, 'loadingMyTimeAskApproveAndForward'),
    cancel: act(timeApi.myTimeAskCancel, 'loadingMyTimeAskCancel'),
    workGroupGet: act(timeApi.myTimeAskWorkGroupGet, 'loadingMyTimeAskWorkGroupGet'),
    shiftGet: act(timeApi.myTimeAskShiftGet, 'loadingMyTimeAskShiftGet'),
  },
});

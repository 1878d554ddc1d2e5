import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const myTimeAsk = defineModel('myTimeAsk', '我的时间申请', {
  state: {
    /** Unset until its effect first runs. */
    loadingMyTimeAskCancel: undefined as boolean | undefined,
  },
  flags: 'model',
  clear: false,
  effects: {
    submit: act(timeApi.myTimeAskSubmit),
    deny: act(timeApi.myTimeAskDeny),
    approve: act(timeApi.myTimeAskApprove),
    approveAndForward: act(timeApi.myTimeAskApproveAndForward),
    cancel: act(timeApi.myTimeAskCancel),
    workGroupGet: act(timeApi.myTimeAskWorkGroupGet),
    shiftGet: act(timeApi.myTimeAskShiftGet),
  },
});

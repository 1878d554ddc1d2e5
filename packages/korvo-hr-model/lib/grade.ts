import { absent, act, defineModel, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { Grade } from './records/grade';

const state = { gradeList: [] as Grade[], loadingGradeList: false, showSealed: false };

export const grade = defineModel('grade', '职级', {
  state,
  effects: {
    list: load(basicApi.sysGradeListGet, 'gradeList', 'loadingGradeList'),
    effectiveList: load(absent('sysGradeEffectiveListGet', 'effectDate'), 'gradeList', 'loadingGradeList'),
    add: act(basicApi.sysGradeAdd),
    delete: act(basicApi.sysGradeDelete),
    seal: act(basicApi.sysGradeSeal),
    unseal: act(basicApi.sysGradeUnseal),
    update: act(basicApi.sysGradeUpdate),
  },
});

import { absent, act, defineModel, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { Grade } from './records/grade';

export const grade = defineModel('grade', '职级', {
  state: { gradeList: [] as Grade[], showSealed: false },
  effects: {
    list: load(basicApi.sysGradeListGet, 'gradeList'),
    effectiveList: load(absent('sysGradeEffectiveListGet', 'effectDate'), 'gradeList'),
    add: act(basicApi.sysGradeAdd),
    delete: act(basicApi.sysGradeDelete),
    seal: act(basicApi.sysGradeSeal),
    unseal: act(basicApi.sysGradeUnseal),
    update: act(basicApi.sysGradeUpdate),
  },
});

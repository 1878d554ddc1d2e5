import { expect, test } from 'vitest';
import { whyClosed } from '../whyClosed';

const ME = '7';
const step = (stepId: number, approverUserId: string | undefined, statusId: number) => ({
  stepId,
  approverUserId,
  statusId,
});
const open = { requestStepId: '2', statusId: '0' };
const NOT_MINE = '该申请不由您审批';

test.each([
  ['the step of the user', { ...open, approverList: [step(1, '5', 2), step(2, ME, 0)] }, undefined],
  [
    'a step that several may decide on',
    { ...open, approverList: [step(2, '5', 0), step(2, ME, 0)] },
    undefined,
  ],
  ["a record that doesn't tell who is asked", { ...open, approverList: [step(2, undefined, 0)] }, undefined],
  [
    "somebody else's step, which they may stand in for",
    { ...open, approverList: [step(2, '5', 0)] },
    undefined,
  ],
  ['no open step', { statusId: '0', approverList: [] }, NOT_MINE],
  ['an own decision', { statusId: '0', approverList: [step(1, ME, 2), step(2, '5', 0)] }, '您已审批该申请'],
  ['a denied request', { ...open, statusId: '3' }, '该申请已驳回'],
  ['a withdrawn request', { statusId: '5', statusName: '已撤销' }, '该申请已撤销'],
  ['no record', null, NOT_MINE],
])('%s: what keeps the user from deciding', (_, request, reason) => {
  expect(whyClosed(request, ME)).toBe(reason);
});

import type { TimeAskDetail } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { timeApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { APPROVED, DENIED, decide, withdraw } from '../world/approvals';
import type { Company, FiledTimeAsk } from '../world/company';
import type { Session } from '../world/sessions';
import { contentOf, fileTimeAsk, typeNameOf } from '../world/timeAsks';
import { TIME_ASK_REASONS, TIME_TYPES } from '../world/timeTypes';
import { countOvertimeDays, countWorkDays } from '../world/workDays';
import { requestRecord } from './approvals';

function findAsk({ timeAsks }: Company, askId: unknown): FiledTimeAsk {
  const filed = timeAsks.find(({ id }) => id === String(askId));
  if (!filed) throw new Refusal('时间申请不存在');
  return filed;
}

const detailOf = ({ company, me }: Session, { ask, enoIds, request }: FiledTimeAsk): TimeAskDetail => ({
  askTypeId: ask.askTypeId,
  askTypeName: typeNameOf(ask),
  name: request.applicant.fullname,
  reasonName: TIME_ASK_REASONS.find(({ id }) => id === String(ask.reasonId))?.name,
  description: ask.description,
  workDays: ask.workDays ?? undefined,
  content: JSON.stringify(contentOf(ask)),
  request: requestRecord(me)(request),
  enos: company.employees
    .filter(({ enoId }) => enoIds.includes(enoId))
    .map(({ enoId, fullname }) => ({ id: enoId, name: fullname })),
});

export const time = play<typeof timeApi>({
  timeSetupTimeTypeListGet: () => TIME_TYPES,

  myTimeAskSubmit(form, { company, me }) {
    fileTimeAsk(company, me, form);
  },
  myTimeAskCancel({ askId }, { company, me }) {
    const { request } = findAsk(company, askId);
    if (request.applicant !== me) throw new Refusal('只能撤销自己的申请');
    withdraw(company, request);
  },
  myTimeAskApprove: (decision, { company, me }) => decide(company, me, APPROVED, decision),
  myTimeAskApproveAndForward: ({ forwardUserId, ...decision }, { company, me }) =>
    decide(company, me, APPROVED, { ...decision, forwardTo: forwardUserId }),
  myTimeAskDeny: ({ ask, comment }, { company, me }) =>
    decide(company, me, DENIED, { requestStepId: ask.request.requestStepId, comment }),

  timeAskDetailGet: ({ askId }, session) => detailOf(session, findAsk(session.company, askId)),
  timeAskWorkDaysGet: ({ timeLengthType, ...period }) =>
    ({ 1: 0.5, 2: 0.5, 3: 1 })[Number(timeLengthType)] ?? countWorkDays(period),
  timeAskOvertimeDaysGet: (period) => countOvertimeDays(period),
});

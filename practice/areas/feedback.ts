import type { FeedbackMission } from '@vorund/korvo-hr-model/lib/records/feedback';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { giveFeedback } from '../world/feedback';
import type { Session } from '../world/sessions';

/** The missions as one participant sees them. */
const missionsOf = ({ company, me }: Session) =>
  company.feedback
    .map((mission) => ({ mission, own: mission.lines.filter(({ from }) => from === me) }))
    .filter(({ own }) => own.length > 0);

export const feedback = play<typeof hrApi>({
  pf360dMyListGet: (_, session): FeedbackMission[] =>
    missionsOf(session).map(({ mission: { head, criteria }, own }) => ({
      head,
      indexs: criteria,
      tos: own.map(({ to }) => ({ enoId: to.enoId, fullName: to.fullname })),
      lines: own.map(({ from, to, feedbacks, ...line }) => line),
    })),
  pf360dMissionDetailGet({ pf360dId }, session): Pick<FeedbackMission, 'lines'> {
    const found = missionsOf(session).find(({ mission }) => mission.head.id === String(pf360dId));
    if (!found) throw new Refusal('考评不存在');
    return {
      lines: found.own.map(({ id, feedbacks, feedbackPoints }) => ({ id, feedbacks, feedbackPoints })),
    };
  },
  pf360dMySubmit({ evaluateLineId, feedbacks, comment }, session) {
    for (const { mission, own } of missionsOf(session)) {
      const line = own.find(({ id }) => id === String(evaluateLineId));
      if (line) return giveFeedback(mission, line, { feedbacks, feedbackComment: comment });
    }
    throw new Refusal('考评不存在');
  },
});

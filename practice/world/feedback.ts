import type { FeedbackCriterion, FeedbackLine } from '@vorund/korvo-hr-model/lib/records/feedback';
import type { Company, Employee, KeptMission } from './company';

const CRITERIA: FeedbackCriterion[] = [
  { indexId: '1', indexName: '专业能力', weight: 0.5 },
  { indexId: '2', indexName: '团队协作', weight: 0.3 },
  { indexId: '3', indexName: '沟通表达', weight: 0.2 },
];

const IN_PREPARATION = 0;
const OPEN = 1;
const CLOSED = 2;

type Given = Required<Pick<FeedbackLine, 'feedbacks' | 'feedbackComment'>>;

export function giveFeedback(
  { criteria }: KeptMission,
  line: FeedbackLine,
  { feedbacks, feedbackComment }: Given,
) {
  const weightOf = (id: unknown) => criteria.find(({ indexId }) => indexId === id)?.weight ?? 0;
  Object.assign(line, {
    feedbacks,
    feedbackComment,
    feedbackTime: new Date().toISOString(),
    feedbackPoints: feedbacks.reduce((sum, { indexId, points = 0 }) => sum + points * weightOf(indexId), 0),
  });
}

/** One department's evaluations: last year's is closed, this year's goes on, the next is being prepared. */
export function beginFeedback(company: Company, colleagues: Employee[]) {
  const begin = (name: string, status: number): KeptMission => ({
    head: { id: company.newId(), name, status, fullMarksPoint: 10 },
    criteria: CRITERIA,
    lines: colleagues.flatMap((from) =>
      colleagues
        .filter((to) => to !== from)
        .map((to) => ({ id: company.newId(), toEnoId: to.enoId, from, to })),
    ),
  });
  const closed = begin('上年度360度考评', CLOSED);
  const open = begin('年中360度考评', OPEN);
  const score = (mission: KeptMission, line: FeedbackLine, place: number) =>
    giveFeedback(mission, line, {
      feedbacks: CRITERIA.map(({ indexId }, i) => ({
        indexId,
        evaluateLineId: line.id,
        points: 7 + ((place + i) % 4),
      })),
      feedbackComment: place % 2 ? '乐于分享，推进事情很快。' : '',
    });
  for (const [place, line] of closed.lines.entries()) score(closed, line, place);
  for (const from of colleagues) {
    const first = open.lines.find((line) => line.from === from);
    if (first) score(open, first, 1);
  }
  company.feedback.push(closed, open, begin('年终360度考评', IN_PREPARATION));
}

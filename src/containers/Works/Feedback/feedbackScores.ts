import type { FeedbackMission } from '@vorund/korvo-hr-model/lib/records/feedback';
import type { Id } from '@vorund/korvo-util';
import { isSameId } from '../../../helpers/idString';
import { listOf } from '../../../helpers/records';

/** The score of one criterion, as it is shown and sent. */
interface Score {
  indexId: Id;
  indexName?: string;
  weight?: number;
  points: number;
  evaluateLineId: Id;
  fullMarksPoint?: number;
}

export interface Scores {
  rows: Score[];
  /** Weighted. */
  sumPoints: number;
}

/** Nothing scored yet. */
export const handleInitTableData = (mission: FeedbackMission, evaluateLineId: Id): Score[] =>
  listOf(mission.indexs).map((criterion) => ({
    ...criterion,
    points: 0,
    evaluateLineId,
    fullMarksPoint: mission.head.fullMarksPoint,
  }));

const byIndexId = (a: { indexId: Id }, b: { indexId: Id }) => Number(a.indexId) - Number(b.indexId);

/** What the service keeps of an evaluation. */
export function givenScores(
  mission: FeedbackMission,
  evaluateLineId: Id,
  detail: Pick<FeedbackMission, 'lines'> | null,
): Scores {
  const blank = handleInitTableData(mission, evaluateLineId);
  const line = listOf(detail?.lines).find(({ id }) => isSameId(id, evaluateLineId));
  const feedbacks = listOf(line?.feedbacks);
  if (!feedbacks.length) return { rows: blank, sumPoints: 0 };
  const rows = feedbacks.flatMap(({ indexId, points = 0 }) =>
    blank.filter((row) => isSameId(row.indexId, indexId)).map((row) => ({ ...row, points })),
  );
  return { rows: rows.sort(byIndexId), sumPoints: Number(line?.feedbackPoints ?? 0) };
}

export const average = (rows: Score[]) =>
  rows.reduce((total, { points, weight = 0 }) => total + points * weight, 0);

/** A total with one decimal. Rounds by what the decimal text says: 8.35 is 8.4, though no double is exactly 8.35. */
export const totalText = (points: number) =>
  (Math.round(Number((points * 10).toPrecision(12))) / 10).toFixed(1);

export const percentOf = ({ weight = 0 }: Score) => `${Number((weight * 100).toFixed(2))}%`;

/** Whom an evaluation is about, and what was said of them. */
export function evaluated({ lines, tos }: FeedbackMission, evaluateLineId: Id) {
  const line = listOf(lines).find(({ id }) => isSameId(id, evaluateLineId));
  return {
    fullName: listOf(tos).find(({ enoId }) => isSameId(enoId, line?.toEnoId))?.fullName,
    comment: line?.feedbackComment ?? '',
  };
}

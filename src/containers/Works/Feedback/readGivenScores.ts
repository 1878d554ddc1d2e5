import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { FeedbackMission } from '@vorund/korvo-hr-model/lib/records/feedback';
import type { Id } from '@vorund/korvo-util';
import { read } from '../../../helpers/read';
import { givenScores } from './feedbackScores';

interface Params {
  mission: FeedbackMission;
  evaluateLineId: Id;
}

/** Reads what was given to one colleague; nothing when that fails. */
export async function readGivenScores({ mission, evaluateLineId }: Params) {
  const answer = await read(hr.pf360dMissionDetailGet({ pf360dId: mission.head.id }));
  return answer && givenScores(mission, evaluateLineId, answer.data);
}

import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { TimeAskDetail } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { Id } from '@vorund/korvo-util';
import { perform } from '../../helpers/perform';
import { getState } from '../../store';

/** Gives nothing when the reading fails. */
export async function readTimeAsk(askId: Id): Promise<TimeAskDetail | undefined> {
  const answer = await perform<TimeAskDetail | null>({
    action: time.timeAskDetailGet({ sessionId: getState().user.sessionId, askId: Number(askId) }),
    audit: { methodName: '时间申请详情', content: '手机端: 获取时间申请详情' },
  });
  return answer && (answer.data ?? {});
}

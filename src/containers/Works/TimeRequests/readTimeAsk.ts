import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { TimeAskDetail } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { Id } from '@vorund/korvo-util';
import { readRecord } from '../../../helpers/read';

export const readTimeAsk = (askId: Id) =>
  readRecord<TimeAskDetail>({
    action: time.timeAskDetailGet({ askId: Number(askId) }),
    audit: { methodName: '时间申请详情', content: '手机端: 获取时间申请详情' },
  });

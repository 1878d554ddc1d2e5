import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { Loaded } from '../../../components/list/Loaded';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { TravelApplicationView } from './TravelApplicationView';

const READERS = {
  'self-apply': { get: exp.myExpApplicationDetailGet, whose: '我的', reader: '获取我的' },
  'self-approve': { get: exp.expTravelApplictaionApprovalDetailGet, whose: '', reader: '审批人获取' },
};

export default function SelfApplyBusinessTravelDetail({
  route,
}: ScreenProps<'SelfApplyBusinessTravelDetail'>) {
  const { id, requestId, context } = route.params;
  const { get, whose, reader } = READERS[context];

  const load = () =>
    readRecord({
      action: get({ travelApplicationId: Number(id), afRequestId: requestId }),
      audit: {
        methodName: `获取${whose}差旅申请详情`,
        content: `手机端：${reader}id ${id}, 审批请求id ${requestId} 差旅申请详情`,
      },
    });

  return (
    <Loaded load={load}>
      {(application) => (
        <DetailPage request={application.afRequest} postils={application.postils}>
          <TravelApplicationView {...application} />
        </DetailPage>
      )}
    </Loaded>
  );
}

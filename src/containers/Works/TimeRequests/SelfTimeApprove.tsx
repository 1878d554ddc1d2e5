import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { TimeAskDetail } from '@vorund/korvo-time-model/lib/records/timeAsk';
import { Loaded } from '../../../components/list/Loaded';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { ApprovalPage } from '../../../shared/approval/ApprovalPage';
import { readTimeAsk } from './readTimeAsk';
import { TimeAskView } from './TimeAskView';
import { timeAskName } from './timeAskKinds';

export default function SelfTimeApprove(props: ScreenProps<'SelfTimeApprove'>) {
  return (
    <Loaded load={() => readTimeAsk(props.route.params.id)}>
      {(detail) => <Approval {...props} detail={detail} />}
    </Loaded>
  );
}

function Approval({ route, detail }: ScreenProps<'SelfTimeApprove'> & { detail: TimeAskDetail }) {
  const { id, requestId, onDone } = route.params;
  const askId = Number(id);
  const { request, askTypeId } = detail;
  useHeader({ title: `${timeAskName(detail)}审批` });
  const requestStepId = request?.requestStepId;
  const step = `${askId},审批请求id ${requestId},审批步骤 ${requestStepId}`;
  const decision = { askId, requestId, requestStepId };

  return (
    <ApprovalPage
      request={request}
      approve={(comment) => ({
        action: time.myTimeAskApprove({ ...decision, comment }),
        audit: {
          uiOperationId: 64,
          methodName: '批准时间申请',
          content: `手机端：批准时间id ${step}的${askTypeId}申请`,
        },
      })}
      deny={(comment) => ({
        action: time.myTimeAskDeny({ ask: detail, comment }),
        audit: {
          uiOperationId: 65,
          methodName: '驳回时间申请',
          content: `手机端：驳回id ${step}的${askTypeId}申请`,
        },
      })}
      forward={(comment) => (forwardUserId) => ({
        action: time.myTimeAskApproveAndForward({ ...decision, forwardUserId, comment }),
        audit: {
          uiOperationId: 66,
          methodName: '同意并转审时间申请',
          content: `手机端：同意并转审id ${step}, 转审人用户id ${forwardUserId}的${askTypeId}申请`,
        },
      })}
      onDone={onDone}
    >
      <TimeAskView detail={detail} />
    </ApprovalPage>
  );
}

import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { TravelApplication } from '@vorund/korvo-exp-model/lib/records/application';
import { Loaded } from '../../../components/list/Loaded';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { ApprovalPage } from '../../../shared/approval/ApprovalPage';
import { TravelApplicationView } from './TravelApplicationView';

export default function SelfApproveTravel({ route }: ScreenProps<'SelfApproveTravel'>) {
  const { requestId, onDone } = route.params;
  const id = Number(route.params.travelApplicationId);

  const load = () =>
    readRecord({
      action: exp.expTravelApplictaionApprovalDetailGet({
        travelApplicationId: id,
        afRequestId: requestId,
      }),
      audit: {
        methodName: '获取差旅申请详情',
        content: `手机端：获取id ${id}, 审批请求id ${requestId} 差旅申请详情`,
      },
    });

  function page(application: TravelApplication) {
    const { afRequest } = application;
    const requestStepId = afRequest?.requestStepId;
    const travelApplication = { head: { id }, afRequest: { requestId, requestStepId } };
    const ofStep = `审批步骤 ${requestStepId}的差旅申请`;
    return (
      <ApprovalPage
        request={afRequest}
        approve={(comment) => ({
          action: exp.expTravelApplictaionApprove({ travelApplication, comment }),
          audit: {
            uiOperationId: 64,
            methodName: '批准差旅申请',
            content: `手机端：批准差旅id ${id},审批请求id ${requestId},${ofStep}`,
          },
        })}
        deny={(comment) => ({
          action: exp.expTravelApplictaionDeny({ travelApplication, comment }),
          audit: {
            uiOperationId: 65,
            methodName: '驳回差旅申请',
            content: `手机端：驳回差旅id ${id},审批请求id ${requestId},${ofStep}`,
          },
        })}
        forward={(comment) => (forwardToUserId) => ({
          action: exp.expTravelApplictaionApproveAndForward({
            travelApplication,
            forwardToUserId,
            comment,
          }),
          audit: {
            uiOperationId: 66,
            methodName: '同意并转审差旅申请',
            content: `手机端：同意并转审差旅id ${id}, 审批请求id ${requestId}, 转审人用户id ${forwardToUserId},${ofStep}`,
          },
        })}
        onDone={onDone}
      >
        <TravelApplicationView {...application} />
      </ApprovalPage>
    );
  }

  return <Loaded load={load}>{page}</Loaded>;
}

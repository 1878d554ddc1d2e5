import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { CashAdvance } from '@vorund/korvo-exp-model/lib/records/application';
import { ReadRows } from '../../../components/form/ReadRows';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { ApprovalPage } from '../../../shared/approval/ApprovalPage';
import { cashAdvanceRows, readCashAdvance } from './cashAdvance';

export default function SelfExpenseApproveExpCashAdvance({
  route,
}: ScreenProps<'SelfExpenseApproveExpCashAdvance'>) {
  const { requestId, onDone } = route.params;
  const cashAdvanceId = Number(route.params.cashAdvanceId);

  function page(advance: CashAdvance) {
    const requestStepId = advance.afRequest?.requestStepId;
    const decision = { cashAdvanceId, afRequestId: requestId, requestStepId };
    const ofStep = `审批步骤 ${requestStepId}的预支申请`;
    return (
      <ApprovalPage
        request={advance.afRequest}
        approve={(comment) => ({
          action: exp.expCashAdvanceApprove({ ...decision, comment }),
          audit: {
            uiOperationId: 64,
            methodName: '批准预支申请',
            content: `手机端：审批人批准预支单id ${cashAdvanceId}, 审批请求id ${requestId},${ofStep}`,
          },
        })}
        deny={(comment) => ({
          action: exp.expCashAdvanceDeny({ ...decision, comment }),
          audit: {
            uiOperationId: 65,
            methodName: '驳回预支申请',
            content: `手机端：审批人驳回预支单id ${cashAdvanceId},审批请求id ${requestId},${ofStep}`,
          },
        })}
        forward={(comment) => (forwardUserId) => ({
          action: exp.expCashAdvanceApproveAndForward({ ...decision, forwardUserId, comment }),
          audit: {
            uiOperationId: 66,
            methodName: '同意并转审预支申请',
            content: `手机端：审批人同意并转审预支单id ${cashAdvanceId}, 审批请求id ${requestId}, 转审人用户id ${forwardUserId},${ofStep}`,
          },
        })}
        onDone={onDone}
      >
        <Divider />
        <ReadRows rows={cashAdvanceRows(advance)} />
      </ApprovalPage>
    );
  }

  return <Loaded load={() => readCashAdvance(route.params, 'self-approve')}>{page}</Loaded>;
}

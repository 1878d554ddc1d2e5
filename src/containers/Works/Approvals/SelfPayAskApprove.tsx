import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { ReadRows } from '../../../components/form/ReadRows';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { ApprovalPage } from '../../../shared/approval/ApprovalPage';
import { payAskRows, readPayAsk } from './payAsk';

export default function SelfPayAskApprove({ route }: ScreenProps<'SelfPayAskApprove'>) {
  const { id: askId, onDone } = route.params;
  return (
    <Loaded load={() => readPayAsk(askId)}>
      {(ask) => {
        const { requestId, requestStepId } = ask.request ?? {};
        const decision = { askId, requestId, requestStepId };
        return (
          <ApprovalPage
            request={ask.request}
            approve={(comment) => ({ action: payroll.payAskApprove({ ...decision, comment }) })}
            deny={(comment) => ({ action: payroll.payAskDeny({ ...decision, comment }) })}
            forward={(comment) => (forwardUserId) => ({
              action: payroll.payAskApproveAndForward({ ...decision, forwardUserId, comment }),
            })}
            busy="正在提交"
            done="已提交"
            onDone={onDone}
          >
            <Divider />
            <ReadRows rows={payAskRows(ask)} />
          </ApprovalPage>
        );
      }}
    </Loaded>
  );
}

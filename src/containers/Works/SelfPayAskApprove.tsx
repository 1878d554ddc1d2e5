import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { Loaded } from '../../components/Loaded';
import { Divider } from '../../components/Spacers';
import { useUser } from '../../helpers/session';
import type { ScreenProps } from '../../navigation/routes';
import { ApprovalPage } from './ApprovalPage';
import { payAskRows, readPayAsk } from './payAsk';
import { ReadRows } from './ReadRows';

export default function SelfPayAskApprove({ route }: ScreenProps<'SelfPayAskApprove'>) {
  const { sessionId } = useUser();
  const { id: askId, onDone } = route.params;
  return (
    <Loaded load={() => readPayAsk(askId)}>
      {(ask) => {
        const { requestId, requestStepId } = ask.request ?? {};
        const decision = { sessionId, askId, requestId, requestStepId };
        return (
          <ApprovalPage
            request={ask.request}
            approve={(comment) => ({ action: payroll.payAskApprove({ ...decision, comment }) })}
            deny={(comment) => ({ action: payroll.payAskDeny({ ...decision, comment }) })}
            forward={(comment, forwardUserId) => ({
              action: payroll.payAskApproveAndForward({ ...decision, forwardUserId, comment }),
            })}
            busy="正在提交"
            done="已提交"
            onDone={() => onDone?.('approved')}
          >
            <Divider />
            <ReadRows rows={payAskRows(ask)} />
          </ApprovalPage>
        );
      }}
    </Loaded>
  );
}

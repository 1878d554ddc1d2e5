import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Id } from '@vorund/korvo-util';
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { LongTextRow } from '../../components/form/LongTextRow';
import { KeyboardAwareContainer } from '../../components/KeyboardAwareContainer';
import { Divider, ListFooter } from '../../components/Spacers';
import type { Performance } from '../../helpers/perform';
import { pick } from '../../navigation/pick';
import { useSendAndLeave } from '../../navigation/useSendAndLeave';
import { ApprovalFlowView } from './ApprovalFlowView';
import { ApproveActionBar } from './ApproveActionBar';

type Comment = string | null;

interface Props {
  /** Without it nothing can be decided. */
  request?: AfRequest | null;
  approve(comment: Comment): Performance;
  deny(comment: Comment): Performance;
  /** Approves too, and has somebody else decide next. Missing where that cannot be. */
  forward?(comment: Comment, forwardUserId: Id | undefined): Performance;
  /** Shown while a decision is on its way, and when it has arrived. */
  busy?: string;
  done?: string;
  onDone?(): void;
  /** What is to be decided on. */
  children: ReactNode;
}

/** Where an approver reads a request, comments on it and decides. */
export function ApprovalPage(props: Props) {
  const { request, approve, deny, forward, busy = '正在操作', done = '操作成功', onDone, children } = props;
  const [comment, setComment] = useState<Comment>(null);
  const sendAndLeave = useSendAndLeave(onDone);
  const decide = (decision: Performance) => sendAndLeave({ busy, done, ...decision });

  const chooseNext =
    forward &&
    (async () => {
      const excludedIdList = [request?.userId];
      const { userId } = await pick('EmployeeSelectModal', { indexKey: 'userId', excludedIdList });
      await decide(forward(comment, userId));
    });

  return (
    <KeyboardAwareContainer>
      <ScrollView keyboardShouldPersistTaps="handled">
        {children}
        <Divider />
        <LongTextRow title="批注" placeholder="请输入批注" value={comment} onChange={setComment} />
        <ApprovalFlowView afRequest={request} />
        <ListFooter />
      </ScrollView>
      <ApproveActionBar
        disabled={!request}
        approve={() => decide(approve(comment))}
        deny={() => decide(deny(comment))}
        forward={chooseNext}
      />
    </KeyboardAwareContainer>
  );
}

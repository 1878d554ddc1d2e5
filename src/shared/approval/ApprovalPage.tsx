import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Id } from '@vorund/korvo-util';
import { type Dispatch, type ReactNode, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { besideKeyboard } from '../../components/besideKeyboard';
import { LongTextRow } from '../../components/form/LongTextRow';
import { KeyboardAwareContainer } from '../../components/KeyboardAwareContainer';
import { noteChange } from '../../components/list/changes';
import { Divider, ListFooter } from '../../components/Spacers';
import type { Performance } from '../../helpers/perform';
import { useUser } from '../../helpers/session';
import { pick } from '../../navigation/pick';
import { useSendAndLeave } from '../../navigation/useSendAndLeave';
import { ApprovalFlowView } from './ApprovalFlowView';
import { ApproveActionBar } from './ApproveActionBar';
import { ClosedBar } from './ClosedBar';
import { whyClosed } from './whyClosed';

type Comment = string | null;

/** What sends a decision; nothing where the page refuses to, which the person has then been told. */
type Decision = Performance | undefined | Promise<Performance | undefined>;

interface Props {
  request?: AfRequest | null;
  approve(comment: Comment): Decision;
  deny(comment: Comment): Decision;
  /** Approves too, and has somebody else decide next, who is chosen unless the page refuses. */
  forward?(comment: Comment): ((forwardUserId: Id | undefined) => Decision) | undefined;
  /** Shown while a decision is on its way, and when it has arrived. */
  busy?: string;
  done?: string;
  /** Told the list that holds the request from now on. */
  onDone?(tab: string): void;
  /** The state of the comment, where the screen has a use of its own for it. */
  comment?: [Comment, Dispatch<Comment>];
  /** What is to be decided on. */
  children: ReactNode;
}

/** Where an approver reads a request, comments on it and decides, for as long as it waits for them. */
export function ApprovalPage(props: Props) {
  const { request, approve, deny, forward, busy = '正在操作', done = '操作成功', children } = props;
  const { onDone } = props;
  const ownComment = useState<Comment>(null);
  const [comment, setComment] = props.comment ?? ownComment;
  const { session } = useUser();
  const closed = whyClosed(request, session?.userId);
  // A screen that has the comment knows itself what leaving would lose.
  const isEdited = !closed && !props.comment && Boolean(comment);
  const sendAndLeave = useSendAndLeave({ form: { isEdited }, onSent: () => onDone?.('approved') });

  // The list that led here still shows it as waiting, and is to be read again.
  useEffect(() => {
    if (closed) noteChange();
  }, [closed]);

  async function decide(decision: Decision) {
    const performance = await decision;
    if (performance) await sendAndLeave({ busy, done, ...performance });
  }

  const chooseNext =
    forward &&
    (async () => {
      const decisionFor = forward(comment);
      if (!decisionFor) return;
      const excludedIdList = [request?.userId];
      const { userId } = await pick('EmployeeSelectModal', { indexKey: 'userId', excludedIdList });
      await decide(decisionFor(userId));
    });

  return (
    <KeyboardAwareContainer>
      <ScrollView {...besideKeyboard}>
        {children}
        {(!closed || comment) && (
          <>
            <Divider />
            <LongTextRow
              title="批注"
              placeholder="请输入批注"
              value={comment}
              onChange={(text) => setComment(text ?? '')}
            />
          </>
        )}
        <ApprovalFlowView afRequest={request} />
        <ListFooter />
      </ScrollView>
      {closed ? (
        <ClosedBar reason={closed} />
      ) : (
        <ApproveActionBar
          approve={() => decide(approve(comment))}
          deny={() => decide(deny(comment))}
          forward={chooseNext}
        />
      )}
    </KeyboardAwareContainer>
  );
}

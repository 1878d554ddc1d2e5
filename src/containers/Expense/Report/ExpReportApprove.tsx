import type { ExpenseLine } from '@vorund/korvo-exp-model/lib/records/report';
import { useMemo, useRef, useState } from 'react';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { OpensForms, useWhenCurrent } from '../../../components/list/OpensForms';
import { showAlert } from '../../../components/showAlert';
import { useUser } from '../../../helpers/session';
import type { ReportReview } from '../../../navigation/params/expense';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { ApprovalPage } from '../../../shared/approval/ApprovalPage';
import { PostilRows } from '../../../shared/approval/PostilRows';
import { whyClosed } from '../../../shared/approval/whyClosed';
import { showsAttribution } from '../Attribution/attribution';
import { DECIDERS } from './deciders';
import { decisionsOn } from './decisions';
import { approvedTotal, ReportView } from './ReportView';
import { type OpenedReport, readForDecision } from './readForDecision';
import { ROLES } from './roles';
import { useReportChanges } from './useReportChanges';

type Props = ScreenProps<'ExpReportApprove'>;

const reviewIn = ({ context, reportId, requestId }: Props['route']['params']): ReportReview => ({
  role: ROLES[context],
  // Lists and notices may name them as texts.
  reportId: Number(reportId),
  requestId: Number(requestId),
});

/** Where an approver or an auditor works on a report and decides. */
export default function ExpReportApprove(props: Props) {
  const [review] = useState(() => reviewIn(props.route.params));
  useHeader({ title: DECIDERS[review.role].title });
  return (
    <Loaded load={() => readForDecision(review)}>
      {(opened) => <Decision {...props} review={review} opened={opened} />}
    </Loaded>
  );
}

interface DecisionProps extends Props {
  review: ReportReview;
  opened: OpenedReport;
}

function Decision({ navigation, route, review, opened }: DecisionProps) {
  const { role } = review;
  const isAuditor = role === 'auditor';
  const { doneTab, deniedTab } = DECIDERS[role];
  const nextTab = useRef(doneTab);
  const changes = useReportChanges(review, opened);
  const { report, comment, setComment, isComplete, checked } = changes;
  const { approve, deny, forward } = decisionsOn(report, review.reportId, comment);
  const { session } = useUser();
  const isClosed = whyClosed(report.afRequest, session?.userId) !== undefined;
  const { columns } = opened;
  // There are none where they could not be read: the form reads them again.
  const mayAttribute = !isClosed && (columns.length === 0 || showsAttribution(columns, role));
  const save = <HeaderTextButton title="保存" onPress={changes.saveAndLeave} />;
  useHeader({ right: useWhenCurrent(isClosed ? undefined : save) });

  const latest = useRef(changes);
  latest.current = changes;
  // Typing a comment doesn't draw the whole report again.
  const view = useMemo(() => {
    const openLine = (line?: ExpenseLine) =>
      navigation.navigate('ExpenseReportLine', {
        role,
        report,
        line,
        showsApproved: isAuditor,
        review: isClosed ? undefined : review,
      });
    const changeAttribution = () =>
      navigation.navigate('ExpProperty', {
        role,
        keys: report.property,
        onDone: (_, keys) => void latest.current.changeAttribution(keys),
      });
    return (
      <>
        <ReportView
          report={report}
          showsApproved={isAuditor}
          openLine={openLine}
          changeAttribution={mayAttribute ? changeAttribution : undefined}
          addLine={isAuditor && !isClosed ? () => openLine() : undefined}
        />
        <PostilRows postils={report.postils} />
      </>
    );
  }, [navigation, report, review, role, isAuditor, isClosed, mayAttribute]);

  return (
    // A decision carries the whole report, with what is granted.
    <OpensForms style={{ flex: 1 }}>
      <ApprovalPage
        request={report.afRequest}
        comment={[comment, setComment]}
        approve={() => {
          nextTab.current = doneTab;
          if (!isComplete()) return;
          if (isAuditor && approvedTotal(report) === 0) return void showAlert('核准报销金额为0，请重新检查');
          return checked(approve());
        }}
        deny={() => {
          nextTab.current = deniedTab;
          return deny();
        }}
        forward={
          isAuditor ? undefined : () => (isComplete() ? (userId) => checked(forward(userId)) : undefined)
        }
        busy="正在操作..."
        onDone={() => route.params.onDone?.(nextTab.current)}
      >
        {view}
      </ApprovalPage>
    </OpensForms>
  );
}

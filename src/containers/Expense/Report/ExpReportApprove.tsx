import { useMemo, useRef } from 'react';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { OpensForms, useWhenCurrent } from '../../../components/list/OpensForms';
import { showAlert } from '../../../components/showAlert';
import { listOf } from '../../../helpers/records';
import { useUser } from '../../../helpers/session';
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
import { useReportChanges } from './useReportChanges';

type Props = ScreenProps<'ExpReportApprove'>;

/** Lists and notices may name them as texts. */
const idsIn = ({ reportId, requestId }: Props['route']['params']) => ({
  reportId: Number(reportId),
  requestId: Number(requestId),
});

/** Where an approver or an auditor works on a report and decides. */
export default function ExpReportApprove(props: Props) {
  const decider = DECIDERS[props.route.params.context];
  useHeader({ title: decider.title });
  return (
    <Loaded load={() => readForDecision(decider, idsIn(props.route.params))}>
      {(opened) => <Decision {...props} {...opened} />}
    </Loaded>
  );
}

function Decision({ navigation, route, ...opened }: Props & OpenedReport) {
  const { context, onDone } = route.params;
  const submitted = idsIn(route.params);
  const { reportId, requestId: afRequestId } = submitted;
  const decider = DECIDERS[context];
  const { role, type, grants, doneTab, deniedTab } = decider;
  const nextTab = useRef(doneTab);
  const changes = useReportChanges(decider, opened, submitted);
  const { report, comment, setComment, isComplete, unlessChanged } = changes;
  const { approve, deny, forward } = decisionsOn(report, reportId, comment);
  const { session } = useUser();
  const isClosed = whyClosed(report.afRequest, session?.userId) !== undefined;
  const { columns } = opened;
  // There are none where they could not be read.
  const mayAttribute = !isClosed && (columns.length === 0 || showsAttribution(columns, role));
  const save = <HeaderTextButton title="保存" onPress={changes.saveAndLeave} />;
  useHeader({ right: useWhenCurrent(isClosed ? undefined : save) });

  const latest = useRef(changes);
  latest.current = changes;
  // Typing a comment doesn't draw the whole report again.
  const view = useMemo(() => {
    const lines = listOf(report.lines);
    const ofReport = { type, lines, headKeys: report.property, reportId, afRequestId, showsApproved: grants };
    const change = {
      changeAttribution: () =>
        navigation.navigate('ExpProperty', {
          userRole: role,
          keys: report.property,
          onDone: (_, keys) => void latest.current.changeAttribution(keys),
        }),
      addLine: () =>
        navigation.navigate('ExpenseReportLine', {
          ...ofReport,
          line: { detail: { isPerDiem: 1 } },
          operation: 'ADD',
        }),
    };
    return (
      <>
        <ReportView
          report={report}
          showsApproved={grants}
          openLine={(line) =>
            navigation.navigate('ExpenseReportLine', {
              ...ofReport,
              line,
              operation: grants ? 'EDIT' : 'READ',
              readonly: isClosed ? 1 : undefined,
            })
          }
          changeAttribution={mayAttribute ? change.changeAttribution : undefined}
          addLine={grants && !isClosed ? change.addLine : undefined}
        />
        <PostilRows postils={report.postils} />
      </>
    );
  }, [navigation, report, isClosed, mayAttribute, grants, role, type, reportId, afRequestId]);

  return (
    // A decision carries the whole report, with what is granted.
    <OpensForms style={{ flex: 1 }}>
      <ApprovalPage
        request={report.afRequest}
        comment={[comment, setComment]}
        approve={() => {
          nextTab.current = doneTab;
          if (!isComplete()) return;
          if (grants && approvedTotal(report) === 0) return void showAlert('核准报销金额为0，请重新检查');
          return unlessChanged(approve());
        }}
        deny={() => {
          nextTab.current = deniedTab;
          return deny();
        }}
        forward={
          grants ? undefined : () => (isComplete() ? (userId) => unlessChanged(forward(userId)) : undefined)
        }
        busy="正在操作..."
        onDone={() => onDone?.(nextTab.current)}
      >
        {view}
      </ApprovalPage>
    </OpensForms>
  );
}

import { Loaded } from '../../../components/list/Loaded';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { isApproved } from '../reportStatus';
import { ReportView } from './ReportView';
import { readingBy } from './readers';
import { ROLES } from './roles';

/** A report to read, for its author, its approvers and its auditors. */
export default function ExpReportDetail({ navigation, route }: ScreenProps<'ExpReportDetail'>) {
  const role = ROLES[route.params.context];
  return (
    <Loaded load={() => readRecord(readingBy(role, route.params))}>
      {(report) => {
        const showsApproved = isApproved(report.head?.statusId);
        return (
          <DetailPage request={report.afRequest} postils={report.postils}>
            <ReportView
              report={report}
              showsApproved={showsApproved}
              openLine={(line) =>
                navigation.navigate('ExpenseReportLine', { role, report, line, showsApproved })
              }
            />
          </DetailPage>
        );
      }}
    </Loaded>
  );
}

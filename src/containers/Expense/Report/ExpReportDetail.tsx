import { Loaded } from '../../../components/list/Loaded';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { DetailPage } from '../../../shared/approval/DetailPage';
import { isApproved } from '../reportStatus';
import { ReportView } from './ReportView';
import { READERS, readingBy } from './readers';

/** A report to read, for its author, its approvers and its auditors. */
export default function ExpReportDetail({ navigation, route }: ScreenProps<'ExpReportDetail'>) {
  const reader = READERS[route.params.context];
  return (
    <Loaded load={() => readRecord(readingBy(reader, route.params))}>
      {(report) => (
        <DetailPage request={report.afRequest} postils={report.postils}>
          <ReportView
            report={report}
            showsApproved={isApproved(report.head?.statusId)}
            openLine={(line) =>
              navigation.navigate('ExpenseReportLine', {
                line,
                operation: 'READ',
                readonly: 1,
                showsApproved: isApproved(report.head?.statusId),
                type: reader.type,
                headKeys: report.property,
                reportId: report.head?.id,
              })
            }
          />
        </DetailPage>
      )}
    </Loaded>
  );
}

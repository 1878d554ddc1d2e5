import type { ExpenseLine, ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { AddRow } from '../../../components/form/AddRow';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { IconExpPropertyCustom } from '../../../components/icons';
import { Divider } from '../../../components/Spacers';
import { sumOf, yuan } from '../../../helpers/money';
import { listOf } from '../../../helpers/records';
import { navigation } from '../../../navigation/navigation';
import { AttachmentList } from '../../../shared/files/AttachmentList';
import { attributionText } from '../Attribution/attribution';
import { ReportHeadCard } from './ReportHeadCard';

interface Props {
  report: ExpenseReport;
  /** Whether what is granted of the expenses is known, or being settled. */
  showsApproved: boolean;
  openLine(line: ExpenseLine): void;
  /** Missing where no line can be added. */
  addLine?(): void;
  /** Missing where what the expenses belong to can only be read. */
  changeAttribution?(): void;
}

const detailsOf = ({ lines }: ExpenseReport) => listOf(lines).map(({ detail }) => detail ?? {});

export const approvedTotal = (report: ExpenseReport) =>
  sumOf(detailsOf(report).map(({ reimbursementApproved }) => reimbursementApproved));

/** A submitted report, for whoever looks at it. */
export function ReportView({ report, showsApproved, openLine, addLine, changeAttribution }: Props) {
  const { head, schedule } = report;
  const receipts = listOf(report.receipts);
  const attribution = attributionText(listOf(report.property));
  return (
    <>
      <Divider />
      <ReportHeadCard head={head} />
      <Divider />
      <ReadonlyFieldRow
        title={report.receipts ? `发票(${receipts.length} 张)` : '发票'}
        value={yuan(sumOf(receipts.map((receipt) => receipt.head?.amount)))}
        besideArrows
        onPress={receipts.length ? () => navigation.navigate('ReceiptBrowse', { receipts }) : undefined}
      />
      <ReadonlyFieldRow
        title="差旅行程"
        value={schedule?.head?.abstractDatabase ?? ''}
        onPress={schedule ? () => navigation.navigate('ScheduleDetail', { schedule }) : undefined}
      />
      <Divider />
      <HeadingRow title="费用明细" />
      {listOf(report.lines).map((line, place) => (
        <ReadonlyFieldRow
          key={String(line.detail?.id ?? `#${place}`)}
          title={line.detail?.name}
          value={yuan(line.detail?.grossAmount)}
          onPress={() => openLine(line)}
        />
      ))}
      {addLine && <AddRow title="增加明细" onPress={addLine} />}
      {listOf(report.attaches).map((file, place) => (
        <AttachmentList key={file.fileId ?? place} file={file} />
      ))}
      <Divider />
      <ReadonlyFieldRow
        title="申请报销金额"
        value={yuan(sumOf(detailsOf(report).map(({ reimbursementClaimed }) => reimbursementClaimed)))}
        besideArrows
      />
      {showsApproved && (
        <ReadonlyFieldRow title="核准报销额" value={yuan(approvedTotal(report))} besideArrows />
      )}
      {Boolean(changeAttribution || attribution) && (
        <ReadonlyFieldRow
          icon={<IconExpPropertyCustom width={20} />}
          title="费用归属"
          value={attribution}
          besideArrows
          onPress={changeAttribution}
        />
      )}
    </>
  );
}

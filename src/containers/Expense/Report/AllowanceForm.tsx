import type { ExpenseLineDetail } from '@vorund/korvo-exp-model/lib/records/report';
import { isOn } from '../../../components/form/flags';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Divider } from '../../../components/Spacers';
import { listOf } from '../../../helpers/records';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { attributionRows } from '../Attribution/attributionRows';
import { DeleteLineButton } from '../Line/DeleteLineButton';
import { completeDetail, followsReport, offeredTypes } from '../Line/lineEdits';
import { enteredRows, type LineFields } from '../Line/lineRows';
import { type OpenedLine, useReportLine } from './useReportLine';

/** The name of an allowance follows its type, and what is granted of it its amount: neither is entered. */
const withNameAndGrant = (changed: ExpenseLineDetail, { grossAmount }: ExpenseLineDetail) => ({
  ...changed,
  name: changed.expTypeName ?? changed.name,
  ...(Number(changed.grossAmount) !== Number(grossAmount) && {
    reimbursementClaimed: changed.grossAmount,
    reimbursementApproved: changed.grossAmount,
  }),
});

/** An allowance that an auditor adds to a report, changes or deletes. */
export function AllowanceForm(opened: OpenedLine) {
  const { report, line } = opened;
  const { detail = { isPerDiem: 1 } } = line ?? {};
  // A new one is asked for nothing beside the amount.
  const types = line ? opened.types : [];
  const allowances = opened.types.filter(({ isPerDiem }) => isOn(isPerDiem));
  const offered = offeredTypes(allowances, listOf(report.lines), detail.expTypeId);
  const { attribution, save, remove } = useReportLine(opened);

  const form = useRecordForm<LineFields>(
    { detail, followsReport: Number(followsReport(detail)) },
    ({ detail }) => [
      ...enteredRows(detail, { types, offered, amountTitle: '补贴金额' }),
      <Divider key="above attribution" />,
      ...attributionRows(attribution),
    ],
    { isQuiet: true },
  );

  const { saveAndLeave, leaveAfter } = useFormLeave(form, ({ detail: changed }) =>
    save(completeDetail(line ? withNameAndGrant(changed, detail) : changed, types, { isDraft: false })),
  );

  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });
  return (
    <RecordForm form={form}>
      {detail.id != null && <DeleteLineButton name={detail.name} remove={() => leaveAfter(remove)} />}
    </RecordForm>
  );
}

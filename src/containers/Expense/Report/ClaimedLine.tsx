import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { isOn } from '../../../components/form/flags';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Divider } from '../../../components/Spacers';
import { getMoney, yuan } from '../../../helpers/money';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { showsAttribution } from '../Attribution/attribution';
import { attributionRows } from '../Attribution/attributionRows';
import { amountRow } from '../Entries/amountRow';
import { completeEntries } from '../Entries/entries';
import { DeleteLineButton } from '../Line/DeleteLineButton';
import { followsReport } from '../Line/lineEdits';
import { detailRows, type LineFields, readRows, sourceRows } from '../Line/lineRows';
import { type OpenedLine, useReportLine } from './useReportLine';

/** An expense as it was claimed. What it belongs to may change and, for an auditor, how much of it is granted. */
export function ClaimedLine(opened: OpenedLine) {
  const { role, review, line = {}, types, columns, showsApproved } = opened;
  const { detail = {} } = line;
  const isAllowance = isOn(detail.isPerDiem);
  const grants = review?.role === 'auditor';
  const { attribution, save, remove } = useReportLine(opened);

  const form = useRecordForm<LineFields>(
    {
      detail: grants ? { ...detail, reimbursementApproved: getMoney(detail.reimbursementApproved) } : detail,
      followsReport: Number(followsReport(detail)),
    },
    ({ detail }) => [
      ...readRows(detail, types),
      <Divider key="above attribution" />,
      ...attributionRows(attribution),
      ...(isAllowance
        ? []
        : [
            ...sourceRows(line),
            <FormFieldRow key="claimed" title="申请报销额" value={yuan(detail.reimbursementClaimed)} />,
            !grants && showsApproved && (
              <FormFieldRow key="approved" title="核准报销额" value={yuan(detail.reimbursementApproved)} />
            ),
          ]),
      ...detailRows(detail, [
        grants && {
          ...amountRow('reimbursementApproved', '核准报销额', detail.reimbursementApproved),
          isPositive: false,
          // Nobody gets back more than they have spent.
          max: Number(detail.grossAmount),
        },
      ]),
    ],
    { isQuiet: true },
  );

  const { saveAndLeave, leaveAfter } = useFormLeave(form, ({ detail: changed = detail }) =>
    save({ hotelNights: 1, hotelRoomNumber: 1, ...completeEntries(changed, [], 'line') }),
  );

  const mayChange = grants || (review && showsAttribution(columns, role));
  useHeader({ right: mayChange ? <HeaderTextButton title="保存" onPress={saveAndLeave} /> : undefined });
  return (
    <RecordForm form={form}>
      {review && isAllowance && detail.id != null && (
        <DeleteLineButton name={detail.name} remove={() => leaveAfter(remove)} />
      )}
    </RecordForm>
  );
}

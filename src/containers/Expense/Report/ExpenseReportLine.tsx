import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ExpenseLineDetail, ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { useId } from 'react';
import { askToDelete } from '../../../components/ask';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { isOn } from '../../../components/form/flags';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { isSameId } from '../../../helpers/idString';
import { getMoney, yuan } from '../../../helpers/money';
import { type Performance, perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { noteScreen } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { showsAttribution } from '../Attribution/attribution';
import { readPropertyColumns, useAttribution } from '../Attribution/useAttribution';
import { amountRow } from '../Entries/amountRow';
import { completeEntries } from '../Entries/entries';
import { completeDetail, lineToSend, offeredTypes } from '../Line/lineEdits';
import { detailRows, type LineFields, lineRows } from '../Line/lineRows';
import { DECIDERS } from './deciders';
import { auditLine, ROLES, saveLine } from './lineViewers';
import { hasSameLine, readUnchanged } from './readUnchanged';

type Props = ScreenProps<'ExpenseReportLine'>;

interface Loadable {
  types: ExpenseType[];
  columns: PropertyColumn[];
}

async function load(): Promise<Loadable | undefined> {
  const [types, columns] = await Promise.all([
    readList<ExpenseType>({
      action: exp.expenseSetupExpTypeListGet(),
      audit: auditLine(1, '获取费用类型列表', '获取全部费用类型列表'),
    }),
    readPropertyColumns(),
  ]);
  return types && columns && { types, columns };
}

/** One expense of a submitted report. */
export default function ExpenseReportLine(props: Props) {
  return <Loaded load={load}>{(loaded) => <Line {...props} {...loaded} />}</Loaded>;
}

/** The name of an allowance follows its type, and what is granted of it its amount: neither is entered. */
const allowanceOf = (held: ExpenseLineDetail, { grossAmount }: ExpenseLineDetail): ExpenseLineDetail => ({
  ...held,
  name: held.expTypeName ?? held.name,
  ...(Number(held.grossAmount) !== Number(grossAmount) && {
    reimbursementClaimed: held.grossAmount,
    reimbursementApproved: held.grossAmount,
  }),
});

function Line({ route, types, columns }: Props & Loadable) {
  const { line, lines = [], operation, type, headKeys, reportId, afRequestId, showsApproved } = route.params;
  const detail = line.detail ?? {};
  const screen = useId();
  const isAllowance = isOn(detail.isPerDiem);
  const isNew = operation === 'ADD';
  const follows = !isSameId(detail.follow, 0);
  const role = ROLES[type];
  const mayWork = route.params.readonly !== 1 && type !== 'REPORT';
  const grants = mayWork && type === 'AUDIT';
  const mayChange = grants || (mayWork && showsAttribution(columns, role));
  const allowances = types.filter(({ isPerDiem }) => isOn(isPerDiem));
  const offered =
    grants && isAllowance ? offeredTypes(allowances, lines, isNew ? undefined : detail.expTypeId) : undefined;

  const attribution = useAttribution({
    columns,
    role,
    cells: line.property,
    report: headKeys ?? [],
    follows,
    expTypeId: detail.expTypeId,
    isReadOnly: !mayChange,
  });
  const hasSources = !isAllowance && !isNew;
  const approved = getMoney(detail.reimbursementApproved);
  const form = useRecordForm<LineFields>(
    {
      detail: { ...detail, ...(grants && hasSources && { reimbursementApproved: approved }) },
      followsReport: Number(follows),
    },
    ({ detail }) => [
      ...lineRows(detail, {
        line,
        types,
        attribution,
        offered,
        hasSources,
        amountTitle: '补贴金额',
        hasEntries: !isNew,
      }),
      ...detailRows(detail, [
        hasSources && (
          <FormFieldRow key="claimed" title="申请报销额" value={yuan(detail.reimbursementClaimed)} />
        ),
        hasSources &&
          showsApproved &&
          (grants ? (
            {
              ...amountRow('reimbursementApproved', '核准报销额', detail.reimbursementApproved),
              isPositive: false,
              // Nobody gets back more than they have spent.
              max: Number(detail.grossAmount),
            }
          ) : (
            <FormFieldRow key="approved" title="核准报销额" value={yuan(detail.reimbursementApproved)} />
          )),
      ]),
    ],
    { isQuiet: true },
  );

  async function send(asked: Performance) {
    const performance = { ...asked, isStillHere: noteScreen() };
    const decider = type === 'AUDIT' ? DECIDERS.manage : DECIDERS.self;
    const submitted = { reportId, requestId: afRequestId };
    // Somebody else may have added the same allowance.
    const isUnchanged = (report: ExpenseReport) =>
      isNew ? listOf(report.lines).length === lines.length : hasSameLine(report, line);
    const isCurrent = await readUnchanged(decider, submitted, performance, isUnchanged);
    // The report shows what has become of it.
    if (isCurrent === false) await leave();
    return isCurrent && perform(performance, screen);
  }

  const { saveAndLeave, leave } = useFormLeave(form, async () => {
    const settled = await attribution.settled();
    if (!settled) return;
    const held = form.values.detail ?? detail;
    const allowance = isNew ? held : allowanceOf(held, detail);
    // The form of a new one asks for nothing beside the amount.
    const asked = isNew ? [] : types;
    const changed = offered
      ? completeDetail(allowance, asked, { isDraft: false })
      : { hotelNights: 1, hotelRoomNumber: 1, ...completeEntries(held, [], 'line') };
    const reportLine = lineToSend(line, { ...changed, reportId }, settled);
    return send({ ...saveLine(type, isNew, { reportId, afRequestId, reportLine }), busy: '正在保存...' });
  });

  async function remove() {
    const removed = await send({
      action: exp.expReportLineDelete({ reportId, reportLineId: Number(detail.id) }),
      audit: auditLine(6, '删除明细', `删除明细的报销单id ${reportId},明细id ${detail.id}`),
      busy: '正在删除...',
    });
    if (removed) await leave();
  }

  useHeader({ right: mayChange ? <HeaderTextButton title="保存" onPress={saveAndLeave} /> : undefined });
  return (
    <RecordForm form={form}>
      {mayWork && isAllowance && !isNew && detail.id != null && (
        <SaveButton
          title="删除该费用明细"
          kind="danger"
          onPress={() => askToDelete(detail.name, () => void remove())}
        />
      )}
    </RecordForm>
  );
}

import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseLine } from '@vorund/korvo-exp-model/lib/records/report';
import { useId, useState } from 'react';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { isOn } from '../../../components/form/flags';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import { getMoney, yuan } from '../../../helpers/money';
import { useStore } from '../../../helpers/store';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { showsAttribution } from '../Attribution/attribution';
import { attributionRows } from '../Attribution/attributionRows';
import { useAttribution } from '../Attribution/useAttribution';
import { ADD, audit, DELETE, UPDATE } from '../audit';
import { type ExpenseRules, readRules } from '../companyRules';
import { keptRows } from '../keptRows';
import { DeleteLineButton } from '../Line/DeleteLineButton';
import { completeDetail, followsReport, lineToSend, offeredTypes, withDistance } from '../Line/lineEdits';
import { detailRows, enteredRows, type LineFields, readRows, sourceRows } from '../Line/lineRows';
import { claimOf, claimRow, openedDetail } from './claims';
import { updateDraft } from './draftChanges';
import { newestLines } from './newestLines';

type Props = ScreenProps<'SelfExpReportDraftLine'>;

/** One expense of the open draft. */
export default function SelfExpReportDraftLine(props: Props) {
  return <Loaded load={() => readRules({ date: null })}>{(rules) => <Line {...props} {...rules} />}</Loaded>;
}

function Line({ route, types, columns }: Props & ExpenseRules) {
  const { operation } = route.params;
  const [line] = useState<ExpenseLine>(route.params.line ?? {});
  const { detail: held = {} } = line;
  const draft = useStore(({ expReportDraft }) => expReportDraft.draft);
  const screen = useId();
  const isAllowance = operation === 'READ';
  const expenses = types.filter(({ isPerDiem }) => !isOn(isPerDiem));
  const offered = offeredTypes(expenses, keptRows(draft?.lines), held.expTypeId);

  const attribution = useAttribution({
    columns,
    role: 'reporter',
    cells: line.property,
    report: draft?.property ?? [],
    follows: followsReport(held),
    expTypeId: held.expTypeId,
  });
  const [initial] = useState<LineFields>({
    detail: openedDetail(held),
    followsReport: Number(followsReport(held)),
  });
  // Typed or not, a claim of all that was spent follows when that is corrected.
  const [claimsAll, setClaimsAll] = useState(false);

  const form = useRecordForm(
    initial,
    ({ detail }) => [
      ...(isAllowance
        ? readRows(detail, [])
        : enteredRows(claimsAll ? { ...detail, reimbursementClaimed: undefined } : detail, {
            types,
            offered,
            amountTitle: '费用金额',
          })),
      <Divider key="above attribution" />,
      ...attributionRows(attribution),
      ...(operation === 'EDIT' ? sourceRows(line) : []),
      ...detailRows(detail, [
        isAllowance ? (
          <FormFieldRow key="claimed" title="申请报销额" value={yuan(claimOf(detail))} />
        ) : (
          claimRow(detail, setClaimsAll)
        ),
      ]),
    ],
    { isQuiet: true },
  );

  const { saveAndLeave, leaveAfter } = useFormLeave(form, async ({ detail }) => {
    const settled = await attribution.settled();
    if (!settled) return;
    const completed = isAllowance ? held : withDistance(completeDetail(detail, types, { isDraft: true }));
    const sent = lineToSend(
      line,
      {
        ...completed,
        name: completed.expTypeName ?? undefined,
        isPerDiem: isAllowance ? 1 : 0,
        reimbursementClaimed: getMoney(claimOf(completed)),
      },
      settled,
    );
    const all = { ...line, ...sent, property: sent.keys, attaches: line.attaches ?? [] };
    const busy = '正在保存...';
    if (operation === 'ADD') {
      const action = exp.expReportDraftLineAdd({ line: all });
      const adding = { action, audit: audit(ADD, '增加报销单草稿明细'), busy, arrived: newestLines };
      return updateDraft(adding, screen);
    }
    return updateDraft({
      action: exp.expReportDraftLineUpdate({ line: all }),
      audit: audit(UPDATE, '更新报销单草稿明细'),
      busy,
    });
  });

  const remove = () =>
    updateDraft({
      action: exp.expReportDraftLineDelete({ reportLineId: line.uid }),
      audit: audit(DELETE, '删除报销单草稿明细'),
      busy: '正在删除...',
    });

  // Of an allowance only what it belongs to can be changed.
  const mayChange = !isAllowance || showsAttribution(columns, 'reporter');
  useHeader({ right: mayChange ? <HeaderTextButton title="保存" onPress={saveAndLeave} /> : undefined });
  return (
    <RecordForm form={form}>
      {operation === 'EDIT' && <DeleteLineButton name={held.name} remove={() => leaveAfter(remove)} />}
    </RecordForm>
  );
}

import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ExpenseLine } from '@vorund/korvo-exp-model/lib/records/report';
import { useId, useState } from 'react';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { type Performance, perform } from '../../../helpers/perform';
import { useStore } from '../../../helpers/store';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { readPropertyColumns, useAttribution } from '../Attribution/useAttribution';
import { ADD, audit, DELETE, UPDATE } from '../audit';
import { completeDetail, typesFor } from '../Line/expenseLine';
import { columnsOf } from '../Receipt/receiptEdits';
import { readExpenseTypes } from '../Receipt/useReceiptForm';
import { allowanceRows, draftLineRows, type LineFields } from './draftLineRows';
import { newestLines } from './newestLines';
import { changeDraft } from './openDraft';

type Props = ScreenProps<'SelfExpReportDraftLine'>;

/** One expense of the open draft. */
export default function SelfExpReportDraftLine(props: Props) {
  async function load() {
    const [types, properties] = await Promise.all([readExpenseTypes(), readPropertyColumns()]);
    return types && properties && { types, properties };
  }
  return <Loaded load={load}>{(needed) => <Line {...props} {...needed} />}</Loaded>;
}

interface Needed {
  types: ExpenseType[];
  properties: PropertyColumn[];
}

function Line({ navigation, route, types, properties }: Props & Needed) {
  const { operation } = route.params;
  const [line] = useState<ExpenseLine>(route.params.line ?? {});
  const draft = useStore(({ expReportDraft }) => expReportDraft.draft);
  const screen = useId();
  const isAllowance = operation === 'READ';
  const attribution = useAttribution({
    columns: properties,
    role: 'reporter',
    cells: line.property,
    report: draft?.property ?? [],
    follows: line.detail?.follow !== 0,
    expTypeId: line.detail?.expTypeId,
  });
  const [initial] = useState<LineFields>({ detail: line.detail ?? {} });
  const form = useRecordForm(initial, ({ detail }) =>
    isAllowance
      ? allowanceRows(line, attribution)
      : draftLineRows(detail, {
          line,
          types,
          offeredTypes: typesFor(types, draft?.lines, line.detail?.expTypeId),
          attribution,
        }),
  );

  async function send(performance: Performance) {
    if (await changeDraft(() => perform(performance, screen))) navigation.goBack();
  }

  async function save() {
    const { cells, follows } = await attribution.settled();
    if (!form.validate() && !isAllowance) return;
    const { detail = {} } = form.values;
    const completed = isAllowance ? detail : completeDetail(detail, columnsOf(types, detail.expTypeId));
    const keys = follows ? [] : cells;
    const sent = {
      ...line,
      detail: { ...completed, isPerDiem: isAllowance ? 1 : 0, follow: follows ? 1 : 0 },
      property: keys,
      keys,
      attendees: (line.attendees ?? []).map(({ attendeeId, attendeePid = attendeeId, attendeeName }) => ({
        attendeePid,
        attendeeName,
      })),
      attaches: line.attaches ?? [],
    };
    const busy = '正在保存...';
    await send(
      operation === 'ADD'
        ? {
            action: exp.expReportDraftLineAdd({ line: sent }),
            audit: audit(ADD, '增加报销单草稿明细'),
            busy,
            arrived: newestLines,
          }
        : {
            action: exp.expReportDraftLineUpdate({ line: sent }),
            audit: audit(UPDATE, '更新报销单草稿明细'),
            busy,
          },
    );
  }

  const remove = () =>
    send({
      action: exp.expReportDraftLineDelete({ reportLineId: line.uid }),
      audit: audit(DELETE, '删除报销单草稿明细'),
      busy: '正在删除...',
    });

  useHeader({ right: <HeaderTextButton title="保存" onPress={save} /> });
  return (
    <RecordForm form={form}>
      {operation === 'EDIT' && line.detail?.id != null && (
        <SaveButton title="删除该费用明细" kind="danger" onPress={remove} />
      )}
    </RecordForm>
  );
}

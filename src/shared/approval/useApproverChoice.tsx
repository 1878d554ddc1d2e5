import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { Approver, TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useCallback, useEffect, useState } from 'react';
import { isOn } from '../../components/form/flags';
import type { FieldRow, FormTable } from '../../components/form/formTable';
import { RetryRow, UNREAD } from '../../components/form/RetryRow';
import { Divider } from '../../components/Spacers';
import { writeAudit } from '../../helpers/audit';
import { read, readList } from '../../helpers/read';
import { pick } from '../../navigation/pick';

export interface ApproverFields {
  approverList: Employee[];
  /** Who receives a copy. */
  reviewerList: Employee[];
}

const NOBODY: ApproverFields = { approverList: [], reviewerList: [] };

const READING = '获取预置审批人和审批选项';

/**
 * Who decides on an application: where the company lets the applicant say so, the form has `rows` for it, and begins
 * with the approvers in `initial`. Both are this form's own answers, never what another form has read.
 */
export function useApproverChoice(transId: TransId) {
  const [state, setState] = useState<'loading' | 'failed' | 'open' | 'closed'>('loading');
  const [initial, setInitial] = useState(NOBODY);

  const load = useCallback(async () => {
    setState('loading');
    writeAudit({ methodName: READING, content: `手机端：${READING}` });
    const [option, presets] = await Promise.all([
      read(exp.approveFlowAfTransOptionGet({ transId }), { isQuiet: true }),
      readList<Approver>(basic.afRequestApproverListGet({ transId })),
    ]);
    setInitial(peopleOf(presets));
    if (!option) setState('failed');
    else setState(isOn(option.data?.entryApproverEnable) ? 'open' : 'closed');
  }, [transId]);
  useEffect(() => void load(), [load]);

  return {
    isLoading: state === 'loading',
    initial,
    rows: state === 'open' ? rowsFor(transId) : state === 'failed' ? [unreadRow(load)] : [],
  };
}

function peopleOf(approvers: Approver[] = []): ApproverFields {
  const people = (reviews: boolean) =>
    approvers
      .filter((approver) => isOn(approver.isReviewer) === reviews)
      .map(({ approverUserId, approverPid, approverName }) => ({
        userId: approverUserId,
        pid: approverPid,
        fullname: approverName || '未知',
      }));
  return { approverList: people(false), reviewerList: people(true) };
}

const choose = (keepsOrder: boolean) => (value: Employee[]) =>
  pick('EmployeeSelectModal', { multiple: true, keepsOrder, value });

/** Without an answer an application could be sent to nobody. */
const unreadRow = (load: () => void): FieldRow<ApproverFields> => ({
  row: 'own',
  field: 'approverList',
  title: '审批人',
  check: () => UNREAD,
  draw: ({ title, form, field }) => <RetryRow title={title} form={form} field={field} onPress={load} />,
});

const rowsFor = (transId: TransId): FormTable<ApproverFields> => [
  <Divider key="approvers" />,
  {
    row: 'people',
    field: 'approverList',
    title: '审批人',
    required: '至少添加一个审批人',
    // Who is named first decides first.
    pick: choose(true),
  },
  // Nobody receives a copy of an advance.
  transId !== 'CASH_ADVANCE' && {
    row: 'people',
    field: 'reviewerList',
    title: '审阅人',
    pick: choose(false),
  },
];

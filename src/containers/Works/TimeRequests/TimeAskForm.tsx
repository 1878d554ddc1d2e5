import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { TimeAsk, TimeAskKind } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { ChosenRow } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { useUser } from '../../../helpers/session';
import { ApplicationForm } from '../../../shared/approval/ApplicationForm';
import type { ApproverFields } from '../../../shared/approval/useApproverChoice';

/** What every time request has. */
export interface CommonFields extends ApproverFields {
  reason?: ChosenRow | null;
  description?: string;
}

interface Props<V extends CommonFields> {
  askTypeId: TimeAskKind;
  /** The fields of this kind that don't begin empty. */
  initial?: Partial<V>;
  table(values: V): FormTable<V>;
  /** What this kind of request says beside what all say; nothing where the values don't go together. */
  request(values: V): Partial<TimeAsk> | undefined;
  /** Whom the request is for, where that is not the applicant. */
  people?(values: V): Employee[];
  onSuccess?(): void;
}

/** Asks for time off, for overtime or for a correction. */
export function TimeAskForm<V extends CommonFields>(props: Props<V>) {
  const { askTypeId, initial, table, request, people, onSuccess } = props;
  const { session } = useUser();

  function submit(values: V) {
    const own = request(values);
    if (!own) return;
    const { reason, description, approverList = [], reviewerList = [] } = values;
    const ask: TimeAsk = {
      askTypeId,
      enoId: session?.enoId,
      pid: session?.pid,
      reasonId: reason ? Number(reason.id) : null,
      description,
      ...own,
    };
    return {
      action: time.myTimeAskSubmit({
        askTypeId,
        ask,
        enoIds: (people?.(values) ?? []).map(({ primaryEnoId }) => primaryEnoId),
        approverUserIds: approverList.map(({ userId }) => userId),
        reviewerUserIds: reviewerList.map(({ userId }) => userId),
      }),
      audit: {
        uiOperationId: 15,
        methodName: '提交时间申请',
        content: `手机端：提交申请类型'${askTypeId}'的申请`,
      },
    };
  }

  return (
    <ApplicationForm<V>
      transId="TIME_ASK"
      initial={initial}
      table={(values) => [
        <FormFieldRow key="applicant" title="申请人" value={session?.fullname ?? ''} />,
        ...table(values),
      ]}
      submit={submit}
      onSuccess={onSuccess}
    />
  );
}

import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { AfRequest, TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { BottomBar } from '../../components/BottomBar';
import { Button } from '../../components/Button';
import type { FormTable } from '../../components/form/formTable';
import { RecordForm } from '../../components/form/RecordForm';
import { useRecordForm } from '../../components/form/useRecordForm';
import type { Performance } from '../../helpers/perform';
import { prettyTimestamp } from '../../helpers/prettyTime';
import { readList } from '../../helpers/read';
import { orderBy } from '../../helpers/records';
import { useSendAndLeave } from '../../navigation/useSendAndLeave';
import { type ApproverFields, useApproverChoice } from './useApproverChoice';

interface Props<V extends ApproverFields> {
  transId: TransId;
  /** The fields that don't begin empty. */
  initial?: Partial<V>;
  /** What is asked for. Who decides on it stands below. */
  table(values: V): FormTable<V>;
  /** What sends the values; nothing where they don't go together, which the person has then been told. */
  submit(values: V): Performance | undefined;
  onSuccess?(): void;
}

/** If the last try has arrived, this is it. */
async function newestApplication() {
  const applications = await readList<AfRequest>(basic.afRequestMyList());
  const [newest] = orderBy(applications, 'timeInsert', 'desc');
  if (!newest) return applications && '服务器上还没有您的申请。';
  return `服务器上您最近的申请：${newest.subject}（${prettyTimestamp(newest.timeInsert)}）`;
}

/** Asks for something that others approve. */
export function ApplicationForm<V extends ApproverFields>(props: Props<V>) {
  const { transId, initial, table, submit, onSuccess } = props;
  const approvers = useApproverChoice(transId);
  const form = useRecordForm(
    { ...approvers.initial, ...initial } as V,
    (values) => [...table(values), ...(approvers.rows as FormTable<V>)],
    { isQuiet: true },
  );
  const sendAndLeave = useSendAndLeave({ form, onSent: onSuccess });

  function send() {
    const values = form.validate();
    const performance = values && submit(values);
    if (performance)
      void sendAndLeave({ busy: '正在提交...', done: '已提交', arrived: newestApplication, ...performance });
  }

  return (
    <RecordForm
      form={form}
      footer={
        <BottomBar>
          {/* Nothing can be sent before it is known who decides. */}
          <Button title="提交" busy={approvers.isLoading} onPress={send} style={{ flex: 1 }} />
        </BottomBar>
      }
    />
  );
}

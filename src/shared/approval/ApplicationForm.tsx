import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { BottomBar } from '../../components/BottomBar';
import { Button } from '../../components/Button';
import { RecordForm } from '../../components/form/RecordForm';
import type { RecordFormState } from '../../components/form/useRecordForm';
import type { Performance } from '../../helpers/perform';
import { prettyTimestamp } from '../../helpers/prettyTime';
import { readList } from '../../helpers/read';
import { orderBy } from '../../helpers/records';
import { useSendAndLeave } from '../../navigation/useSendAndLeave';

interface Props<V extends object> {
  form: RecordFormState<V>;
  /** Nothing can be sent before it is known who decides. */
  isWaiting: boolean;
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
export function ApplicationForm<V extends object>({ form, isWaiting, submit, onSuccess }: Props<V>) {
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
          <Button title="提交" busy={isWaiting} onPress={send} style={{ flex: 1 }} />
        </BottomBar>
      }
    />
  );
}

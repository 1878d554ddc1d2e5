import { BottomBar } from '../../components/BottomBar';
import { Button } from '../../components/Button';
import { RecordForm } from '../../components/form/RecordForm';
import type { RecordFormState } from '../../components/form/useRecordForm';
import type { Performance } from '../../helpers/perform';
import { useSendAndLeave } from './useSendAndLeave';

interface Props<V extends object> {
  form: RecordFormState<V>;
  /** Nothing can be sent before it is known who decides. */
  isWaiting: boolean;
  /** What sends the values; nothing where they don't go together, which the person has then been told. */
  submit(values: V): Performance | undefined;
  onSuccess?(): void;
}

/** Asks for something that others approve. */
export function ApplicationForm<V extends object>({ form, isWaiting, submit, onSuccess }: Props<V>) {
  const sendAndLeave = useSendAndLeave(onSuccess);

  function send() {
    const values = form.validate();
    const performance = values && submit(values);
    if (performance) void sendAndLeave({ busy: '正在提交...', done: '已提交', ...performance });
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

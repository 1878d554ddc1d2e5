import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { TrackerField } from '@vorund/korvo-basic-model/lib/tiki';
import type { FormTable } from '../../../components/form/formTable';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { Loaded } from '../../../components/list/Loaded';
import { Divider } from '../../../components/Spacers';
import { readList } from '../../../helpers/read';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';

const TRACKER = { trackerId: 2 };

type Texts = Record<string, string>;

/** What a person wants to tell the makers, who say what they want to know. */
const Feedback = () => (
  <Loaded load={() => readList<TrackerField>(basic.tikiTrackerFieldQuery(TRACKER))}>
    {(fields) => <FeedbackForm fields={fields} />}
  </Loaded>
);

export default Feedback;

const rowsOf = (fields: TrackerField[]): FormTable<Texts> =>
  fields.flatMap(({ fieldId, name, isMandatory }, place) => [
    place > 0 && <Divider key={`above ${fieldId}`} />,
    { row: 'longText', field: String(fieldId), title: name ?? '', required: isMandatory === 1 },
  ]);

function FeedbackForm({ fields }: { fields: TrackerField[] }) {
  const form = useRecordForm<Texts>({}, () => rowsOf(fields), { isQuiet: true });
  const send = useSendAndLeave({ form });

  async function submit() {
    const texts = form.validate();
    if (!texts) return;
    const fieldValues = fields.map(({ fieldId }) => ({ fieldId: String(fieldId), value: texts[fieldId] }));
    await send({
      action: basic.tikiTrackerItemAdd({ ...TRACKER, fieldValues }),
      busy: '正在提交',
      done: '提交成功，感谢您的反馈！',
    });
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="提交" onPress={submit} />
    </RecordForm>
  );
}

import { RecordForm } from '../../components/form/RecordForm';
import { SaveButton } from '../../components/form/SaveButton';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { useHeader } from '../../navigation/useHeader';
import { type RecordEditing, useRecordEditor } from './useRecordEditor';

interface Props<R extends object, V extends object, S extends object> extends RecordEditing<R, V, S> {
  title?: string;
  /** Of the button below the form, in place of the word above it. */
  button?: string;
}

/** Changes one record of a person or an employment at once. */
export function RecordEditPage<R extends object, V extends object, S extends object>({
  title,
  button,
  ...editing
}: Props<R, V, S>) {
  const { form, saveAndLeave } = useRecordEditor(editing);
  const right = button ? undefined : <HeaderTextButton title="保存" onPress={saveAndLeave} />;
  useHeader({ title, right });
  return (
    <RecordForm form={form}>{button && <SaveButton title={button} onPress={saveAndLeave} />}</RecordForm>
  );
}

import type { EffectAction } from '@vorund/korvo-util';
import { useId } from 'react';
import { RecordForm } from '../../components/form/RecordForm';
import { SaveButton } from '../../components/form/SaveButton';
import { useRecordForm } from '../../components/form/useRecordForm';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { perform } from '../../helpers/perform';
import { useFormLeave } from '../../navigation/useFormLeave';
import { useHeader } from '../../navigation/useHeader';
import type { RecordEditor } from '../../shared/records/recordEditor';
import { withEmptied } from '../../shared/records/withEmptied';
import { useCurrentRecord } from './useCurrentRecord';

interface Props<R extends object, V extends object, S extends object> {
  editor: RecordEditor<R, V, S>;
  /** What the form starts with; there is none yet while one is added. */
  record?: R;
  title?: string;
  /** Of the button below the form, in place of the word above it. */
  button?: string;
  busy?: string;
  /** What is wrong is told under its rows alone, where their words say too little elsewhere. */
  isQuiet?: boolean;
  /** Gives the record as it is by now. Missing while it is added. */
  read?(): Promise<R | null | undefined>;
  /** What keeps the record. Nothing where it cannot be kept, of which the person knows the reason. */
  keep(record: S): EffectAction | undefined;
}

/** Changes one record of a person or an employment at once. */
export function RecordEditPage<R extends object, V extends object, S extends object>(props: Props<R, V, S>) {
  const { editor, title, button, busy = '正在保存', isQuiet, read, keep } = props;
  const { record, isCurrent } = useCurrentRecord(props.record ?? ({} as R), read);
  const table = (values: V) => editor.table(values, record);
  const form = useRecordForm(editor.valuesOf(record), table, { isQuiet });
  const screen = useId();
  const isShown = (now: R) => form.beginsLike(editor.valuesOf(now));
  const { saveAndLeave } = useFormLeave(form, async (values) => {
    const action = keep(withEmptied(editor.recordOf(values, record), record));
    return action && (await isCurrent(isShown, busy)) && perform({ busy, action }, screen);
  });
  const right = button ? undefined : <HeaderTextButton title="保存" onPress={saveAndLeave} />;
  useHeader({ title, right });
  return (
    <RecordForm form={form}>{button && <SaveButton title={button} onPress={saveAndLeave} />}</RecordForm>
  );
}

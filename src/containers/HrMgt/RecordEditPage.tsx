import type { EffectAction } from '@vorund/korvo-util';
import { RecordForm } from '../../components/form/RecordForm';
import { SaveButton } from '../../components/form/SaveButton';
import { useRecordForm } from '../../components/form/useRecordForm';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { useFormLeave } from '../../navigation/useFormLeave';
import { useHeader } from '../../navigation/useHeader';
import type { RecordEditor } from '../../shared/records/recordEditor';
import { currentOf } from '../../shared/records/versions';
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
  /** Begins a new version, unless that would be the same. */
  isChange?: boolean;
  /** What is wrong is told under its rows alone, where their words say too little elsewhere. */
  isQuiet?: boolean;
  /** Gives the record as it is by now. Missing while it is added. */
  read?(): Promise<R | null | undefined>;
  /** What keeps the record. Nothing where it cannot be kept, of which the person knows the reason. */
  keep(record: S): EffectAction | undefined;
}

/** Changes one record of a person or an employment at once. */
export function RecordEditPage<R extends object, V extends object, S extends object>(props: Props<R, V, S>) {
  const { editor, title, button, isChange, isQuiet, read, keep } = props;
  const { busy = isChange ? '正在变更' : '正在保存' } = props;
  const { record, save } = useCurrentRecord(props.record ?? ({} as R), read);
  const table = (values: V) => editor.table(values, record);
  const form = useRecordForm(editor.valuesOf(record), table, { isQuiet });
  const keeps = (now: R) => form.keeps(editor.valuesOf(now));
  const { saveAndLeave } = useFormLeave(form, (values) => {
    if (isChange && !form.isEdited && currentOf([record])) return true;
    const action = keep(withEmptied(editor.recordOf(values, record), record));
    return action && save(keeps, { busy, action });
  });
  const right = button ? undefined : <HeaderTextButton title="保存" onPress={saveAndLeave} />;
  useHeader({ title, right });
  return (
    <RecordForm form={form}>{button && <SaveButton title={button} onPress={saveAndLeave} />}</RecordForm>
  );
}

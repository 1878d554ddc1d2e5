import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import type { HeldRecord } from '../../../navigation/params/held';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { withEmptied } from '../../../shared/records/withEmptied';
import type { HeldForm } from './heldKind';

const tells = (value: unknown): boolean =>
  value instanceof Object ? Object.values(value).some(tells) : Boolean(value);

/** Whether a form has put in something that the record lacks, such as the papers that most people have. */
const fillsIn = <R extends object>(done: R, record: R) =>
  (Object.keys(done) as (keyof R)[]).some((member) => tells(done[member]) && !tells(record[member]));

type Props<R extends object, V extends object> = HeldRecord<R> & { kind: Omit<HeldForm<R, V>, 'editRoute'> };

/** Fills in one record, and hands it back when it is saved. What the form does not show stays in it as a rule. */
export function HeldEditPage<R extends object, V extends object>(props: Props<R, V>) {
  const { kind, record, beginning, onDone, onRemove } = props;
  const { editor, titles, hasButtons, isMadeAnew } = kind;
  const known = record ?? beginning ?? ({} as R);
  const table = (values: V) => editor.table(values, known);
  const form = useRecordForm(editor.valuesOf(known), table, { isQuiet: hasButtons });
  const { saveAndLeave, leave } = useFormLeave(form, (values) => {
    const done = { ...(!isMadeAnew && known), ...withEmptied(editor.recordOf(values, known), known) };
    // Saving a record as it is changes nothing.
    if (form.isEdited || !record || fillsIn(done, record)) onDone(done);
    return true;
  });
  async function remove() {
    await leave();
    onRemove?.();
  }
  useHeader({
    title: record ? titles?.edit : titles?.add,
    right: hasButtons ? undefined : <HeaderTextButton title="保存" onPress={saveAndLeave} />,
  });

  if (!hasButtons) return <RecordForm form={form} />;
  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
      {onRemove && <SaveButton title="删除" kind="danger" onPress={remove} />}
    </RecordForm>
  );
}

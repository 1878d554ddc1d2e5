import { askToDelete } from '../../../components/ask';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { perform } from '../../../helpers/perform';
import { navigation, noteScreen } from '../../../navigation/navigation';
import type { DatedEditor } from '../../../navigation/params/organisation';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { currentOf, type Version } from '../../../shared/records/versions';
import { withEmptied } from '../../../shared/records/withEmptied';
import { findAgain, useCurrentRecord } from '../useCurrentRecord';
import type { DatedKind } from './datedKind';

const DEEDS = { ADD: '添加', EDIT: '编辑', CHANGE: '变更' };

interface Props<R extends Version> extends DatedEditor<R> {
  kind: DatedKind<R>;
}

/** Adds a record that is kept by date, corrects the version in force, or begins the next one. */
export function DatedEditPage<R extends Version>({ kind, actionType, id, record: opened = {} }: Props<R>) {
  const { table, send, remove, begin } = kind;
  const { record, save } = useCurrentRecord(opened as R, id == null ? undefined : readAgain);
  useHeader({ title: DEEDS[actionType] + kind.nameOf(record) });
  const form = useRecordForm(record, (values) => table(actionType, record, values));
  const { saveAndLeave, leave } = useFormLeave(form, (values) => {
    // A change that changes nothing would begin one more version. What has ended begins anew by it.
    if (actionType === 'CHANGE' && !form.isEdited && currentOf([record])) return true;
    const action = send[actionType](withEmptied(values, record), record);
    return save(form.keeps, { busy: '正在保存', action });
  });

  async function readAgain() {
    const versions = await kind.read(id);
    // Somebody else may have added the first one, too.
    if (actionType === 'ADD') return versions && (currentOf(versions) ? null : (opened as R));
    const found = findAgain(versions, opened);
    return found && begin ? (begin(id, found) as R) : found;
  }

  async function removeAndLeave() {
    const isStillHere = noteScreen();
    const below = navigation.getRootState()?.routes.at(-2)?.key;
    if (!remove || !(await perform({ busy: '正在删除', action: remove.action(record) }))) return;
    if (isStillHere()) await leave();
    // What is shown below is gone, too, also for who has gone back to it meanwhile.
    if (navigation.getCurrentRoute()?.key === below) navigation.goBack();
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
      {remove && actionType !== 'ADD' && (
        <SaveButton
          title={remove.title}
          kind="danger"
          onPress={() => askToDelete((record as { name?: string }).name, removeAndLeave)}
        />
      )}
    </RecordForm>
  );
}

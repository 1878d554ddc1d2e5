import { askToDelete } from '../../../components/ask';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { perform } from '../../../helpers/perform';
import { navigation, noteScreen } from '../../../navigation/navigation';
import type { DatedEditor } from '../../../navigation/params/organisation';
import { useHeader } from '../../../navigation/useHeader';
import { currentOf, type Version } from '../../../shared/records/versions';
import { findAgain } from '../findAgain';
import { useRecordEditor } from '../useRecordEditor';
import type { DatedKind } from './datedKind';

const DEEDS = { ADD: '添加', EDIT: '编辑', CHANGE: '变更' };

interface Props<R extends Version> extends DatedEditor<R> {
  kind: DatedKind<R>;
}

/** Adds a record that is kept by date, corrects the version in force, or begins the next one. */
export function DatedEditPage<R extends Version>({ kind, actionType, id, record }: Props<R>) {
  const { nameOf, table, send, remove } = kind;
  const begin = (version = {} as R) => (kind.begin ? kind.begin(id, version) : version) as R;
  const opened = begin(record as R);
  useHeader({ title: DEEDS[actionType] + nameOf(opened) });

  async function read() {
    const versions = await kind.read(id);
    // A colleague may have added the first one, too.
    if (actionType === 'ADD') return versions && (currentOf(versions) ? null : opened);
    const found = findAgain(versions, opened);
    return found && begin(found);
  }

  const { form, saveAndLeave, leave } = useRecordEditor<R>({
    editor: {
      valuesOf: (version) => version,
      table: (values, known) => table(actionType, known, values),
      recordOf: (values) => values,
    },
    record: opened,
    busy: '正在保存',
    isChange: actionType === 'CHANGE',
    read: id == null ? undefined : read,
    keep: send[actionType],
  });

  async function removeAndLeave() {
    const isStillHere = noteScreen();
    if (!remove || !(await perform({ busy: '正在删除', action: remove.action(opened) }))) return;
    if (!isStillHere()) return;
    await leave();
    // The page below shows what has been deleted.
    navigation.goBack();
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
      {remove && actionType !== 'ADD' && (
        <SaveButton
          title={remove.title}
          kind="danger"
          onPress={() => askToDelete((opened as { name?: string }).name, removeAndLeave)}
        />
      )}
    </RecordForm>
  );
}

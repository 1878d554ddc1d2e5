import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import { type Id, isSame } from '@vorund/korvo-util';
import { useId, useState } from 'react';
import { askToDelete } from '../../../components/ask';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { perform } from '../../../helpers/perform';
import { readRecord } from '../../../helpers/read';
import { noteScreen } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { changedGroup, fieldsOf, fieldsOntoNewest } from './workGroupFields';
import { groupRows } from './workGroupRows';

/** One work group. It can be saved and deleted once it has been read. */
export default function TimeSetupWorkGroup({ route }: ScreenProps<'TimeSetupWorkGroup'>) {
  const { id } = route.params.timeWorkGroups;
  return <Loaded load={() => readRecord(detailOf(id))}>{(group) => <Form group={group} />}</Loaded>;
}

const detailOf = (workGroupRecId?: Id) => time.timeWorkGroupDetailGet({ workGroupRecId });

function Form({ group }: { group: WorkGroup }) {
  // As it was opened: what is read meanwhile doesn't tell what the person has changed.
  const [opened] = useState(() => fieldsOf(group));
  const form = useRecordForm(opened, groupRows);
  const screen = useId();
  const { saveAndLeave, leave } = useFormLeave(form, async (values) => {
    if (!form.isEdited) return true;
    const isStillHere = noteScreen();
    // The service takes a group whole, and a colleague may have changed other parts of it.
    const newest = await readRecord({ action: detailOf(group.id), busy: '正在保存' });
    if (!newest || !isStillHere()) return;
    const current = fieldsOf(newest);
    const changed = fieldsOntoNewest(current, opened, values);
    // It may have it from a try of which the answer was lost.
    if (isSame({ ...current, ...changed }, current)) return true;
    const workGroup = changedGroup(newest, changed);
    return perform({ action: time.timeWorkGroupSave({ workGroup }), busy: '正在保存', isStillHere }, screen);
  });
  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });

  async function remove() {
    const action = time.timeWorkGroupDelete({ workGroupObjectId: group.objectId });
    if (await perform({ action, busy: '正在删除' })) await leave();
  }

  return (
    <RecordForm form={form}>
      <SaveButton title="删除" kind="danger" onPress={() => askToDelete(group.name, remove)} />
    </RecordForm>
  );
}

import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import type { Id } from '@vorund/korvo-util';
import { useState } from 'react';
import { askToDelete } from '../../../components/ask';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { Loaded } from '../../../components/list/Loaded';
import { perform } from '../../../helpers/perform';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { readThenSend } from '../../../shared/records/readThenSend';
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
  const { saveAndLeave, leave } = useFormLeave(form, async (values) => {
    if (!form.isEdited) return true;
    return readThenSend({
      busy: '正在保存',
      read: () => readRecord(detailOf(group.id)),
      // The service takes a group whole, and a colleague may have changed other parts of it.
      decide(newest) {
        const changed = fieldsOntoNewest(fieldsOf(newest), opened, values);
        return time.timeWorkGroupSave({ workGroup: changedGroup(newest, changed) });
      },
      send: perform,
    });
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

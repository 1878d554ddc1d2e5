import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import { useId, useMemo } from 'react';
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
import { changedGroup, fieldsOf } from './workGroupFields';
import { groupRows } from './workGroupRows';

/** One work group. It can be saved and deleted once it has been read. */
export default function TimeSetupWorkGroup({ route }: ScreenProps<'TimeSetupWorkGroup'>) {
  const { id } = route.params.timeWorkGroups;
  return (
    <Loaded load={() => readRecord(time.timeWorkGroupDetailGet({ workGroupRecId: id }))}>
      {(group) => <Form group={group} />}
    </Loaded>
  );
}

function Form({ group }: { group: WorkGroup }) {
  const initial = useMemo(() => fieldsOf(group), [group]);
  const form = useRecordForm(initial, groupRows);
  const screen = useId();
  const { saveAndLeave, leave } = useFormLeave(
    form,
    (values) =>
      // The service takes a group whole: who has changed nothing would take back what somebody else has.
      !form.isEdited ||
      perform(
        { action: time.timeWorkGroupSave({ workGroup: changedGroup(group, values) }), busy: '正在保存' },
        screen,
      ),
  );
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

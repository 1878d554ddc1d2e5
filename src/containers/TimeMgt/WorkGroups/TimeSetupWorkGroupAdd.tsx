import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import { useId } from 'react';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { perform } from '../../../helpers/perform';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { fieldsOf, newGroup } from './workGroupFields';
import { newGroupRows } from './workGroupRows';

const INITIAL = fieldsOf({ reportType: 1 });

/** Begins a work group. */
export default function TimeSetupWorkGroupAdd() {
  const form = useRecordForm(INITIAL, newGroupRows);
  const screen = useId();
  const { saveAndLeave } = useFormLeave(form, (values) =>
    perform({ action: time.timeWorkGroupAdd({ workGroup: newGroup(values) }), busy: '正在保存' }, screen),
  );
  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
    </RecordForm>
  );
}

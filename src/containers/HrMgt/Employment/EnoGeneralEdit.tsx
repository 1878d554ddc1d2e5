import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { useId } from 'react';
import { idsAlone } from '../../../components/form/choices';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { perform } from '../../../helpers/perform';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { generalRows, withStatus } from './generalRows';

/** Changes how a person works, and whether. */
export default function EnoGeneralEdit({ route }: ScreenProps<'EnoGeneralEdit'>) {
  const { person, eno, enoBasic } = route.params;
  const form = useRecordForm(withStatus(enoBasic), generalRows);
  const screen = useId();
  const { saveAndLeave } = useFormLeave(form, (values) => {
    const employment = { enoId: eno?.id, pid: eno?.pid, name: eno?.name, payOrgId: person?.orgId };
    const changed = { id: enoBasic.id, ...employment, ...idsAlone(values) };
    return perform({ action: hr.enoBasicUpdate({ enoBasic: changed }), busy: '正在保存' }, screen);
  });

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
    </RecordForm>
  );
}

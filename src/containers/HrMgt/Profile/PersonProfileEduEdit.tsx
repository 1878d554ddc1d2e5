import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { ProfileEntry } from '@vorund/korvo-hr-model/lib/records/profile';
import type { Json } from '@vorund/korvo-util';
import { useId } from 'react';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { getDate } from '../../../helpers/dates';
import { perform } from '../../../helpers/perform';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { profileTable } from './profileRows';

/** Days without their hours, flags as numbers. */
const valuesOf = ({ columns, values }: ProfileEntry) =>
  Object.fromEntries(
    columns.map(({ name, datatypeName }) => {
      const value = values[name];
      if (datatypeName === 'dateTime') return [name, getDate(value)];
      return [name, datatypeName === 'bool' ? Number(value ?? 0) : (value ?? null)];
    }),
  );

/** A choice is sent as its id. */
const sent = (value: Json) => (value && typeof value === 'object' ? value.id : value);

/** Adds one entry to what fits a person for their work, or corrects it. */
export default function PersonProfileEduEdit({ route }: ScreenProps<'PersonProfileEduEdit'>) {
  const { person, entry, objectTypeId } = route.params;
  const { id, sectionId, contentTypeId } = entry;
  useHeader({ title: (id ? '编辑' : '添加') + entry.name });
  const form = useRecordForm(valuesOf(entry), profileTable(entry));
  const screen = useId();

  const { saveAndLeave } = useFormLeave(form, (filled) => {
    const values = Object.entries(filled).map(([fieldName, value]) => ({ fieldName, value: sent(value) }));
    const { date_from: dateFrom = null, date_to: dateTo = null } = filled;
    const action = hr.profileContentUpdate({
      profileItem: { id, sectionId, values, dateFrom, dateTo },
      ...{ profileTypeId: contentTypeId, objectTypeId, objectId: person.pid },
    });
    return perform({ action, busy: '正在保存' }, screen);
  });

  return (
    <RecordForm form={form}>
      <SaveButton title="保存" onPress={saveAndLeave} />
    </RecordForm>
  );
}

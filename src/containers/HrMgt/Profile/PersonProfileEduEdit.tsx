import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { ProfileEntry } from '@vorund/korvo-hr-model/lib/records/profile';
import type { Json } from '@vorund/korvo-util';
import { getDate } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { RecordEditPage } from '../RecordEditPage';
import { profileTable } from './profileRows';

/** Days without their hours, flags as numbers, and no choice of nothing. */
const valuesOf = ({ columns, values }: ProfileEntry) =>
  Object.fromEntries(
    columns.map(({ name, datatypeName }) => {
      const value = values[name];
      if (datatypeName === 'dateTime') return [name, getDate(value)];
      if (datatypeName === 'bool') return [name, Number(value ?? 0)];
      const isNoChoice = value && typeof value === 'object' && value.id == null && !value.name;
      return [name, isNoChoice ? null : (value ?? null)];
    }),
  );

/** A choice is sent as its id. */
const sent = (value: Json) => (value && typeof value === 'object' ? value.id : value);

/** Adds one entry to what fits a person for their work, or corrects it. */
export default function PersonProfileEduEdit({ route }: ScreenProps<'PersonProfileEduEdit'>) {
  const { person, entry, objectTypeId } = route.params;
  const { id, sectionId, contentTypeId } = entry;

  function keep(filled: ProfileEntry['values']) {
    const values = Object.entries(filled).map(([fieldName, value]) => ({ fieldName, value: sent(value) }));
    const { date_from: dateFrom = null, date_to: dateTo = null } = filled;
    return hr.profileContentUpdate({
      profileItem: { id, sectionId, values, dateFrom, dateTo },
      profileTypeId: contentTypeId,
      objectTypeId,
      objectId: person.pid,
    });
  }

  return (
    <RecordEditPage
      editor={{ valuesOf, table: profileTable(entry), recordOf: (filled) => filled }}
      record={entry}
      title={(id ? '编辑' : '添加') + entry.name}
      keep={keep}
    />
  );
}

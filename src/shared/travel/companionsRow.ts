import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Id } from '@vorund/korvo-util';
import type { FieldRow } from '../../components/form/formTable';
import { pick } from '../../navigation/pick';

export interface CompanionField {
  attendeeList: Employee[];
}

/** Who travels along. Nobody is their own companion. */
export const companionsRow = (title: string, ownPid?: Id | null): FieldRow<CompanionField> => ({
  row: 'people',
  field: 'attendeeList',
  title,
  pick: (value) =>
    pick('EmployeeSelectModal', {
      multiple: true,
      indexKey: 'pid',
      excludeNonUser: false,
      excludedIdList: [ownPid],
      value,
    }),
});

import type { TaxStatus } from '@vorund/korvo-hr-model/lib/records/person';
import { membersOf } from '../../components/form/choices';
import { flagOf, isOn } from '../../components/form/flags';
import type { FormTable } from '../../components/form/formTable';
import { Divider } from '../../components/Spacers';
import { fromDictionaryOrNone } from '../../navigation/fromDictionary';

/** A form shows a box for each, also where the record doesn't say. */
export const flagsOf = (record: TaxStatus) => ({
  nonMainlandResident: flagOf(record.nonMainlandResident),
  isDisable: flagOf(record.isDisable),
  isMartyrDependent: flagOf(record.isMartyrDependent),
  isVeteran: flagOf(record.isVeteran),
});

const editableIf = (isOpen: boolean) => ({
  editable: isOpen,
  placeholder: isOpen ? undefined : '不可编辑',
});

/** What lowers a person's tax, with its certificates. */
export const certificateRows = ({
  isDisable,
  disabilityId,
  isMartyrDependent,
}: TaxStatus): FormTable<TaxStatus> => [
  <Divider key="disability" />,
  {
    row: 'flag',
    field: 'isDisable',
    title: '残疾',
    changes: (isDisable) => ({ isDisable, ...membersOf('disability'), disabledIdno: undefined }),
  },
  {
    row: 'named',
    field: 'disability',
    title: '残疾等级',
    disabled: !isOn(isDisable),
    pick: fromDictionaryOrNone('dic_disability', '选择残疾等级'),
    // The number may have been typed before the first grade was chosen.
    changes: (grade) => ({
      ...membersOf('disability', grade),
      ...(disabilityId && { disabledIdno: undefined }),
    }),
  },
  { row: 'text', field: 'disabledIdno', title: '残疾证号', ...editableIf(isOn(isDisable)) },
  <Divider key="dependent" />,
  {
    row: 'flag',
    field: 'isMartyrDependent',
    title: '烈属',
    changes: (isMartyrDependent) => ({ isMartyrDependent, martyrDependentIdno: undefined }),
  },
  {
    row: 'text',
    field: 'martyrDependentIdno',
    title: '烈属证号',
    ...editableIf(isOn(isMartyrDependent)),
  },
];

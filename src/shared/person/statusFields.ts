import type { TaxStatus } from '@vorund/korvo-hr-model/lib/records/person';
import type { FieldGroup } from '../records/RecordView';

/** What lowers a person's tax, with its certificates, to read. The tax office has its own word for a veteran. */
export const statusFields = (veteran = '退伍军人'): FieldGroup<TaxStatus>[] => [
  {
    fields: [
      { title: '残疾', value: 'isDisable', as: 'flag' },
      { title: '残疾等级', value: 'disabilityName' },
      { title: '残疾证号', value: 'disabledIdno' },
    ],
  },
  {
    fields: [
      { title: '烈属', value: 'isMartyrDependent', as: 'flag' },
      { title: '烈属证号', value: 'martyrDependentIdno' },
    ],
  },
  {
    fields: [
      { title: veteran, value: 'isVeteran', as: 'flag' },
      { title: '退役日期', value: 'militaryRetireDate', as: 'date' },
    ],
  },
];

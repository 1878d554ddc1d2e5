import type { Choice } from '@vorund/korvo-util';
import type { FormTable } from '../../components/form/formTable';
import { fromDictionary } from '../../navigation/fromDictionary';

/** As what somebody is employed, and whether for the first time. */
export const employTypeRows = [
  {
    row: 'named',
    field: 'employType',
    title: '雇佣类型',
    required: '请选择雇佣类型',
    pick: fromDictionary('dic_employ_type', '选择雇佣类型'),
  },
  {
    row: 'named',
    field: 'firstEmploymentType',
    title: '首次就业类型',
    required: '请选择首次就业类型',
    pick: fromDictionary('dic_first_employment_type', '选择首次就业类型'),
  },
] satisfies FormTable<Choice<'employType'> & Choice<'firstEmploymentType'>>;

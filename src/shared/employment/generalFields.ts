import type { EnoBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import type { Field } from '../records/FieldRows';
import { statusText } from './statusText';

/** How a person works, and whether. */
export const generalFields: Field<EnoBasic>[] = [
  { title: '工时类型', value: 'workTimeTypeName' },
  { title: '在职状态', value: ({ statusId }) => statusText(statusId) },
  { title: '工伤等级', value: 'jobInjuryGradeName' },
  { title: '工伤日期', value: 'jobInjuryDate', as: 'date' },
];

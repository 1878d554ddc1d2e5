import type { PersonEdu } from '@vorund/korvo-hr-model/lib/records/person';
import { lastDayFrom } from '../../components/form/period';
import { isAhead } from '../../helpers/dates';
import { fromDictionaryOrNone } from '../../navigation/fromDictionary';
import { pick } from '../../navigation/pick';
import type { Field } from '../records/FieldRows';
import type { RecordEditor } from '../records/recordEditor';

/** One place where a person has studied. */
export const eduFields: Field<PersonEdu>[] = [
  { title: '学历', value: 'eduName' },
  { title: '学位', value: 'degreeName' },
  { title: '学校', value: 'schoolName' },
  { title: '专业', value: 'majorName' },
  { title: '开始日期', value: 'startDate', as: 'date' },
  { title: '截止日期', value: 'endDate', as: 'date' },
];

const FIRST_DAY = '1800-01-01';

export const eduEditor: RecordEditor<PersonEdu> = {
  valuesOf: (edu) => edu,
  table: ({ startDate }) => [
    {
      row: 'named',
      field: 'edu',
      title: '学历',
      required: '必须选择学历',
      pick: (value) => pick('DirDicSelectModal', { title: '选择学历', tableName: 'dic_edu', value }),
    },
    { row: 'named', field: 'degree', title: '学位', pick: fromDictionaryOrNone('dic_degree', '选择学位') },
    { row: 'named', field: 'school', title: '学校', pick: (value) => pick('SchoolSelectModal', { value }) },
    { row: 'named', field: 'major', title: '专业', pick: (value) => pick('MajorSelectModal', { value }) },
    {
      row: 'date',
      field: 'startDate',
      title: '开始日期',
      required: '必须选择开始日期',
      minDate: FIRST_DAY,
      check: (date) => (isAhead(date) ? '开始日期须小于当前日期' : undefined),
    },
    {
      ...lastDayFrom(startDate),
      field: 'endDate',
      title: '截止日期',
      required: '必须选择截止日期',
      minDate: startDate ?? FIRST_DAY,
    },
  ],
  recordOf: (values) => values,
};

import type { EnoBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import type { FormTable } from '../../../components/form/formTable';
import { getDate, isAhead } from '../../../helpers/dates';
import { isSameId } from '../../../helpers/idString';
import { fromDictionaryOrNone } from '../../../navigation/fromDictionary';
import { statusText } from '../../../shared/employment/statusText';

const EARLIEST = '1800-01-01';
const WORKS = 1;
const DOES_NOT_WORK = 2;

/** Without a status, a person counts as not working. */
export const withStatus = (basic: EnoBasic = {}): EnoBasic => ({
  ...basic,
  statusId: isSameId(basic.statusId, WORKS) ? WORKS : DOES_NOT_WORK,
  jobInjuryDate: getDate(basic.jobInjuryDate) ?? undefined,
});

/** How a person works, and whether, to fill in. */
export const generalRows = (): FormTable<EnoBasic> => [
  {
    row: 'named',
    field: 'workTimeType',
    title: '工时类型',
    pick: fromDictionaryOrNone('dic_work_time_type', '选择工时类型'),
  },
  {
    row: 'option',
    field: 'statusId',
    title: '在职状态',
    options: [WORKS, DOES_NOT_WORK].map((value) => ({ label: statusText(value), value })),
  },
  {
    row: 'named',
    field: 'jobInjuryGrade',
    title: '工伤等级',
    pick: fromDictionaryOrNone('dic_job_injury_grade', '选择工伤等级'),
  },
  {
    row: 'date',
    field: 'jobInjuryDate',
    title: '工伤日期',
    minDate: EARLIEST,
    check: (date) => (isAhead(date) ? '工伤日期须小于当前日期' : undefined),
  },
];

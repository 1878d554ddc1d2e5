import type { ProfileColumn, ProfileEntry } from '@vorund/korvo-hr-model/lib/records/profile';
import type { Json } from '@vorund/korvo-util';
import type { ChosenRow } from '../../../components/form/choices';
import { isOn } from '../../../components/form/flags';
import type { FormTable } from '../../../components/form/formTable';
import { lastDayFrom } from '../../../components/form/period';
import { isAhead } from '../../../helpers/dates';
import { fromCode, fromDictionary, fromDictionaryOrNone } from '../../../navigation/fromDictionary';
import { pick } from '../../../navigation/pick';

type Values = ProfileEntry['values'];
type Chosen = ChosenRow | null;

const FIRST = '1900-01-01';
const LAST = '2039-12-30';

/** Where the choices of a field come from. */
function pickerOf({ datatypeName, lookUpTab = '', nameConcept, notNull }: ProfileColumn, code?: string) {
  const title = `选择${nameConcept ?? ''}`;
  if (lookUpTab === 'code_school') return (value: Chosen) => pick('SchoolSelectModal', { value });
  if (lookUpTab === 'code_major') return (value: Chosen) => pick('MajorSelectModal', { value });
  if (lookUpTab === 'code_rating_model_rate')
    return (value: Chosen) => pick('CodeRatingModelRateModal', { code, value });
  if (datatypeName !== 'lookUp') return fromCode(lookUpTab, title, !isOn(notNull));
  return isOn(notNull) ? fromDictionary(lookUpTab, title) : fromDictionaryOrNone(lookUpTab, title);
}

/** The row of one field, by what it holds; none for what people don't fill in. */
function rowOf(column: ProfileColumn, values: Values, code?: string): FormTable<Values>[number] {
  const { name, datatypeName, notNull } = column;
  const nameConcept = column.nameConcept ?? '';
  const isStart = name === 'date_from';
  const required = (isOn(notNull) || isStart) && `请选择${nameConcept}`;
  const field = { field: name, title: nameConcept, required };
  switch (datatypeName) {
    case 'bool':
      return { row: 'flag', field: name, title: nameConcept };
    case 'lookUp':
    case 'lookUpEffect':
      return { row: 'choice', ...field, pick: pickerOf(column, code) };
    case 'dateTime':
      if (name === 'date_to') return { ...lastDayFrom(values.date_from), ...field, maxDate: LAST };
      return {
        row: 'date',
        ...field,
        minDate: FIRST,
        maxDate: LAST,
        check: (date: Json) => (isStart && isAhead(date) ? '开始日期不得晚于当前日期' : undefined),
      };
    case 'string':
      return { row: 'text', ...field };
  }
}

export const profileTable =
  ({ columns, ratingModelCodeLike }: ProfileEntry) =>
  (values: Values): FormTable<Values> =>
    columns.map((column) => rowOf(column, values, ratingModelCodeLike));

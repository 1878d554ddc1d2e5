import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { TimeAskKind } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { Id } from '@vorund/korvo-util';
import type { FieldRow } from '../../../components/form/formTable';
import { lastDayFrom } from '../../../components/form/period';
import { showHint } from '../../../components/toast';
import { today } from '../../../helpers/dates';
import { pick } from '../../../navigation/pick';
import type { LeaveFields } from './leave';
import type { CommonFields } from './TimeAskForm';

export const TYPE_FIRST = '请首先填写请假类型';

type TypeFields = CommonFields & Pick<LeaveFields, 'type' | 'occurDate'>;

/** Each type has its own event. The reason stays, in sight below. */
export const typeRow = (
  { type }: TypeFields,
  categoryId: number,
  title: string,
  required: string,
): FieldRow<TypeFields> => ({
  row: 'choice',
  field: 'type',
  title,
  required,
  async pick(value) {
    const chosen = await pick('TimeTypeSelectModal', { title: '选择类型', categoryIds: [categoryId], value });
    if (!chosen) showHint(TYPE_FIRST);
    return chosen;
  },
  changes: (chosen) => ({ type: chosen, ...(type && { occurDate: undefined }) }),
});

export const reasonRow = (
  askTypeId: TimeAskKind,
  tmTypeId?: Id | null,
  title = '原因',
): FieldRow<CommonFields> => ({
  row: 'choice',
  field: 'reason',
  title,
  pick: (value) => pick('CodeTmAskReasonSelectModal', { title: '选择原因', askTypeId, tmTypeId, value }),
});

export const descriptionRow = (title = '描述'): FieldRow<CommonFields> => ({
  row: 'longText',
  field: 'description',
  title,
  changes: (text) => ({ description: text ?? '' }),
});

interface AttendeeField {
  attendeeList: Employee[];
}

/** Whom a request is for, with or without an account of their own. */
export const attendeeRow = (title: string, required: string): FieldRow<AttendeeField> => ({
  row: 'people',
  field: 'attendeeList',
  title,
  required,
  pick: (value) => pick('EmployeeSelectModal', { multiple: true, excludeNonUser: false, value }),
});

/** A day to come. */
export const dayToCome = () => ({ row: 'date' as const, minDate: today() });

/** The last day of a period to come. */
export const dayFrom = (start: string | undefined, message: string) => ({
  ...lastDayFrom(start, message),
  minDate: start ?? today(),
});

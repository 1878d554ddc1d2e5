import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import type { TimeAskKind } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { TimeType } from '@vorund/korvo-time-model/lib/records/timeType';
import type { Id } from '@vorund/korvo-util';
import type { FieldRow } from '../../../components/form/formTable';
import { lastDayFrom } from '../../../components/form/period';
import { showHint } from '../../../components/toast';
import { today } from '../../../helpers/dates';
import { pick } from '../../../navigation/pick';
import type { CommonFields } from './TimeAskForm';

export const TYPE_FIRST = '请首先填写请假类型';

interface TypeField extends CommonFields {
  type?: TimeType;
}

export const typeRow = (
  { type, reason }: TypeField,
  categoryId: number,
  title: string,
  required: string,
): FieldRow<TypeField> => ({
  row: 'choice',
  field: 'type',
  title,
  required,
  async pick(value) {
    const chosen = await pick('TimeTypeSelectModal', { title: '选择类型', categoryIds: [categoryId], value });
    if (!chosen) showHint(TYPE_FIRST);
    return chosen;
  },
  // Each type has reasons of its own.
  changes: (chosen) => ({ type: chosen, reason: chosen?.id === type?.id ? reason : null }),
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

import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { ExpenseLine, ExpenseLineDetail } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { isOn } from '../../../components/form/flags';
import { idString, isSameId } from '../../../helpers/idString';
import { getMoney } from '../../../helpers/money';
import type { Attribution } from '../Attribution/useAttribution';
import { columnsOf, completeEntries } from '../Entries/entries';
import { withoutHidden, withType } from '../Entries/otherType';

/** Each type stands once in a report: what is offered for a line is its own and those that no other line has. */
export function offeredTypes(types: ExpenseType[], lines: ExpenseLine[], own?: Id | null): Id[] {
  const used = lines.map(({ detail }) => idString(detail?.expTypeId));
  return types
    .filter(({ id, disabled }) => !isOn(disabled) && !used.includes(idString(id)))
    .map(({ id }) => id)
    .concat(own ?? []);
}

/** Whether an expense belongs to the same as its report, which it does until somebody says otherwise. */
export const followsReport = ({ follow }: ExpenseLineDetail) => !isSameId(follow, 0);

export const updateDetail = (detail: ExpenseLineDetail, patch: ExpenseLineDetail): ExpenseLineDetail =>
  'expTypeId' in patch ? withType(detail, patch) : { ...detail, ...patch };

/** What the service gets of a detail that a form has shown: a stay lasts a night, in one room. */
export function completeDetail(
  detail: ExpenseLineDetail,
  types: ExpenseType[],
  { isDraft }: { isDraft: boolean },
): ExpenseLineDetail {
  const columns = columnsOf(types, detail.expTypeId);
  const entered = completeEntries(detail, columns, 'line');
  // Places stay for the next type, as long as the report is a draft.
  const completed = withoutHidden(entered, columns, 'line', { keepsChoices: isDraft });
  return {
    ...completed,
    grossAmount: getMoney(completed.grossAmount),
    hotelNights: Number(completed.hotelNights) || 1,
    hotelRoomNumber: Number(completed.hotelRoomNumber) || 1,
  };
}

/** A draft has the distance as a number, and none where the expense has no such thing. */
export const withDistance = (detail: ExpenseLineDetail): ExpenseLineDetail => ({
  ...detail,
  kilometers: 'kilometers' in detail ? Number(detail.kilometers ?? 0) : null,
});

/** What is sent of a line. Who went along is read with one name, and written with another. */
export const lineToSend = (
  { attendees }: ExpenseLine,
  detail: ExpenseLineDetail,
  { follows, cells }: Pick<Attribution, 'follows' | 'cells'>,
): ExpenseLine => ({
  detail: { ...detail, follow: follows ? 1 : 0 },
  attendees: (attendees ?? []).map(({ attendeePid, attendeeId, attendeeName }) => ({
    attendeePid: attendeePid ?? attendeeId,
    attendeeName,
  })),
  keys: follows ? [] : cells,
});

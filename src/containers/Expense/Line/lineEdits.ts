import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { ExpenseLine, ExpenseLineDetail } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { idString } from '../../../helpers/idString';
import type { Attribution } from '../Attribution/useAttribution';
import { withDefaults } from '../Entries/entries';
import { columnsOf } from '../Receipt/receiptEdits';

/** Each type stands once in a report: what is offered for a line is its own and those that no other line has. */
export function offeredTypes(types: ExpenseType[], lines: ExpenseLine[], own?: Id | null): Id[] {
  const used = lines.map(({ detail }) => idString(detail?.expTypeId));
  return types
    .filter(({ id, disabled }) => disabled !== 1 && !used.includes(idString(id)))
    .map(({ id }) => id)
    .concat(own ?? []);
}

/** A detail as its form shows it and the service gets it: a stay lasts a night, in one room. */
export function completeDetail(detail: ExpenseLineDetail, types: ExpenseType[]): ExpenseLineDetail {
  const filled = withDefaults(detail, columnsOf(types, detail.expTypeId), 'line');
  return {
    ...filled,
    hotelNights: Number(filled.hotelNights) || 1,
    hotelRoomNumber: Number(filled.hotelRoomNumber) || 1,
  };
}

type Settled = Awaited<ReturnType<Attribution['settled']>>;

/** What is sent of a line. Who went along is read with one name, and written with another. */
export const lineToSend = (
  { attendees }: ExpenseLine,
  detail: ExpenseLineDetail,
  { follows, cells }: Settled,
): ExpenseLine => ({
  detail: { ...detail, follow: follows ? 1 : 0 },
  attendees: (attendees ?? []).map(({ attendeePid, attendeeId, attendeeName }) => ({
    attendeePid: attendeePid ?? attendeeId,
    attendeeName,
  })),
  keys: follows ? [] : cells,
});

import type { EntryColumn, ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { ExpenseLine, ExpenseLineDetail } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { idString } from '../../../helpers/idString';
import { shownEntries, withDefaults } from '../Entries/entries';
import { keptRows } from '../rows';

/** A report has one line of each expense type: those that it has already are not offered, but for the line's own. */
export function typesFor(
  types: ExpenseType[],
  lines: ExpenseLine[] | null | undefined,
  own?: Id | null,
): Id[] {
  const taken = new Set(keptRows(lines).map(({ detail }) => idString(detail?.expTypeId)));
  taken.delete(idString(own));
  return types
    .filter(({ id, isPerDiem, disabled }) => isPerDiem !== 1 && disabled !== 1 && !taken.has(idString(id)))
    .map(({ id }) => id);
}

/** What is sent of an expense: what the form showed, and places and classes that were chosen before. */
export function completeDetail(
  detail: ExpenseLineDetail,
  columns: EntryColumn[] | null | undefined,
): ExpenseLineDetail {
  const held = withDefaults(detail, columns, 'line');
  const members = new Set<string>(shownEntries(columns, 'line').map(({ entry }) => entry.member));
  const shown = <M extends keyof ExpenseLineDetail>(member: M) =>
    members.has(member) ? held[member] : undefined;
  return {
    ...held,
    name: detail.expTypeName ?? undefined,
    incurredDate: shown('incurredDate'),
    startTime: shown('startTime'),
    endTime: shown('endTime'),
    comment: shown('comment'),
    kilometers: members.has('kilometers') ? Number(held.kilometers ?? 0) : undefined,
    hotelNights: Number(shown('hotelNights')) || 1,
    hotelRoomNumber: Number(shown('hotelRoomNumber')) || 1,
  };
}

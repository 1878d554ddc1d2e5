import type { EntryColumn } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Choice } from '@vorund/korvo-util';
import { choiceOf, membersOf } from '../../../components/form/choices';
import { isSameId } from '../../../helpers/idString';
import { type Entries, type Owner, shownEntries } from './entries';

/** An expense whose type can be corrected. */
export type Retypable = Entries &
  Choice<'expType'> & {
    /** The expense before that, for whoever goes back to its type. It is not sent. */
    former?: Retypable;
  };

/** Another type keeps all but the means of travel and the class, which each type has of its own. */
export function withType<E extends Retypable>(values: E, type: Choice<'expType'>): E {
  if (values.expTypeId == null) return { ...values, ...type };
  const { former = values, ...held } = values;
  const isBack = isSameId(type.expTypeId, former.expTypeId);
  const own = isBack ? former : {};
  return {
    ...held,
    ...type,
    ...membersOf('facilityType', choiceOf(own, 'facilityType')),
    ...membersOf('serviceGrade', choiceOf(own, 'serviceGrade')),
    former: isBack ? undefined : former,
  } as E;
}

const TYPED = [
  'incurredDate',
  'startTime',
  'endTime',
  'kilometers',
  'hotelNights',
  'hotelRoomNumber',
  'comment',
] as const;
const CHOICES = ['region', 'incurredRegion', 'fromCity', 'toCity', 'facilityType', 'serviceGrade'] as const;

/** Leaves out what the type doesn't ask for: it belongs to a former one. */
export function withoutHidden<E extends Retypable>(
  { former, ...values }: E,
  columns: EntryColumn[] | null | undefined,
  owner: Owner,
  { keepsChoices = false } = {},
): E {
  const shown = new Set<string>(shownEntries(columns, owner).map(({ entry }) => entry.member));
  const asked: Entries = { ...values };
  for (const member of TYPED) if (!shown.has(member)) delete asked[member];
  for (const choice of keepsChoices ? [] : CHOICES)
    if (!shown.has(choice)) Object.assign(asked, membersOf(choice));
  return asked as E;
}

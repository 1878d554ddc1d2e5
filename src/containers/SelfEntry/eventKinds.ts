import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { navigation } from '../../navigation/navigation';
import { declarationToSubmit } from './Deductions/declaration';
import { personToSubmit } from './ownRecord';

interface EventKind {
  title: string;
  /** Opens what is entered, with the draft if there is one. */
  open(): void;
  /** What is sent of an entry: its changes, and the rest as the company has it by now. Nothing where that can't be read. */
  toSubmit(entry: object): Promise<object | undefined>;
  /** What the service also takes with a draft that is submitted as it is. */
  withDraft?: { isB2c: 0; clienttype: 1 };
}

/** What employees can enter about themselves. */
export const EVENT_KINDS: Record<NonNullable<WorkEvent['eventType']>, EventKind> = {
  PERSON: {
    title: '个人信息',
    open: () => navigation.navigate('SelfPersonEntry'),
    toSubmit: personToSubmit,
  },
  ZXFJKC: {
    title: '个税专项附加扣除信息',
    open: () => navigation.navigate('SelfTaxZxfjkcEntry'),
    toSubmit: declarationToSubmit,
    withDraft: { isB2c: 0, clienttype: 1 },
  },
};

import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { navigation } from '../../navigation/navigation';
import type { OwnEvent } from './ownEvents';

interface EventKind {
  title: string;
  /** Opens what is entered, with the draft if there is one. */
  open(): void;
  /** What is sent of a draft. */
  eventOf(content: object): Partial<OwnEvent>;
}

/** What employees can enter about themselves. */
export const EVENT_KINDS: Record<NonNullable<WorkEvent['eventType']>, EventKind> = {
  PERSON: {
    title: '个人信息',
    open: () => navigation.navigate('SelfPersonEntry'),
    eventOf: (person) => ({ person }),
  },
  ZXFJKC: {
    title: '个税专项附加扣除信息',
    open: () => navigation.navigate('SelfTaxZxfjkcEntry'),
    eventOf: (zxfjkc) => ({ zxfjkc, isB2c: 0, clienttype: 1 }),
  },
};

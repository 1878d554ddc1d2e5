import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { navigation } from '../../navigation/navigation';
import { declarationOf } from './Deductions/declaration';
import { contentOf, type OwnEvent } from './ownEvents';
import { submissionOf } from './ownRecord';

interface EventKind {
  title: string;
  /** Opens what is entered, with the draft if there is one. */
  open(): void;
  /** What is sent of a draft as it is; nothing where it could not be read. */
  eventOf(draft: WorkEvent): Promise<Partial<OwnEvent> | undefined>;
}

/** What employees can enter about themselves. */
export const EVENT_KINDS: Record<NonNullable<WorkEvent['eventType']>, EventKind> = {
  PERSON: {
    title: '个人信息',
    open: () => navigation.navigate('SelfPersonEntry'),
    async eventOf(draft) {
      const person = await submissionOf(contentOf(draft));
      return person && { person };
    },
  },
  ZXFJKC: {
    title: '个税专项附加扣除信息',
    open: () => navigation.navigate('SelfTaxZxfjkcEntry'),
    async eventOf(draft) {
      const zxfjkc = await declarationOf(contentOf(draft) ?? {});
      return zxfjkc && { zxfjkc, isB2c: 0, clienttype: 1 };
    },
  },
};

import type { Id } from '@vorund/korvo-util';

export interface HolidayCalendar {
  id: Id;
  name: string;
  /** The company that owns it; 1 owns those that every company shares. */
  cid?: Id;
}

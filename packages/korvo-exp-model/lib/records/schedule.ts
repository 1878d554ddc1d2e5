import type { Choice, Id } from '@vorund/korvo-util';

/** Where a business trip goes, and with whom. */
export interface TravelSchedule {
  head?: { purpose?: string; abstractDatabase?: string };
  attendees?: { attendeeId?: Id; attendeeName?: string }[];
  lines?: ScheduleLine[] | null;
}

/** One leg, or one stay in a hotel. Dates are "YYYY-MM-DD". */
export interface ScheduleLine extends Choice<'facilityType' | 'serviceGrade' | 'fromCity' | 'toCity'> {
  id?: Id;
  /** Tells lines apart that have no id yet. */
  _uid?: string;
  /** "ADD" for a line that the service doesn't have yet. */
  operation?: string;
  startTime?: string | null;
  endTime?: string | null;
  hotelNight?: number | string;
}

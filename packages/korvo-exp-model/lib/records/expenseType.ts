import type { Choice, Id } from '@vorund/korvo-util';

/** The types form a tree by `parentId`. */
export interface ExpenseType {
  id: Id;
  name?: string;
  parentId?: Id;
  /** 1 for a heading, which nobody can choose. */
  nonRef?: number;
  /** 1 for an allowance by the day. */
  isPerDiem?: number;
  /** 1 while the type is not offered. */
  disabled?: number;
  entryCols?: EntryColumn[] | null;
}

/** What an expense type asks for beside the amount. */
export interface EntryColumn {
  colName: EntryColumnName;
  colLabel?: string;
  /** 1 when the entry is shown. */
  enabled?: number;
  /** 1 when receipts don't show the entry. */
  hide?: number;
  /** 1 when the entry is required. */
  notNull?: number;
  defaultValue?: Id;
  defaultValueName?: string;
}

export type EntryColumnName =
  | 'incurred_date'
  | 'incurred_region_id'
  | 'start_time'
  | 'end_time'
  | 'facility_type_id'
  | 'service_grade_id'
  | 'from_city_id'
  | 'to_city_id'
  | 'kilometers'
  | 'hotel_nights'
  | 'hotel_room_number'
  | 'comment';

/** The entries of one expense. Dates are "YYYY-MM-DD". The region goes by another name in a line and in a receipt. */
export interface EntryValues extends Choice<'facilityType' | 'serviceGrade' | 'fromCity' | 'toCity'> {
  incurredDate?: string;
  startTime?: string;
  endTime?: string;
  kilometers?: number | string | null;
  hotelNights?: number | string;
  hotelRoomNumber?: number | string;
  comment?: string;
}

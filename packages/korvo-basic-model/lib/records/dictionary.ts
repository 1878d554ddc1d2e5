import type { Choice, Id } from '@vorund/korvo-util';

/** A row of a dictionary or code table. Each table has columns of its own beside these. */
export interface DicRow {
  id: Id;
  name: string;
  code?: string;
  /** Absent on the top level of a table with levels. */
  parentId?: Id;
}

export interface Region extends DicRow {
  /** The initials of the name's reading. */
  pysx?: string;
}

/** A region together with those that it lies in. */
export interface RegionPath extends Choice<'country' | 'province' | 'city' | 'county'> {}

export interface IdType extends DicRow {
  countryRegionId?: Id;
  countryRegionName?: string;
}

export interface TimeAskReason extends DicRow {
  askTypeId?: string;
}

/** The label that every punch record and every leave carries, such as overtime or annual leave. */
export interface TimeType {
  id: number;
  name: string;
  /** 4: private leave; 5: leave on duty. */
  categoryId?: number;
  /** 1: a heading of the list, which cannot be chosen. */
  nonRef?: number;
  /** 5: its length counts in natural days, else in working days. */
  unit_id?: number;
  /** 1: bound to an event, such as a wedding. */
  eventBased?: number;
}

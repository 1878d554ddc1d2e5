/** What an employee sends to the company for processing. */
export interface WorkEvent {
  /** Person data, or special tax deductions. */
  eventType?: 'PERSON' | 'ZXFJKC';
  subject?: string;
  abstractStr?: string;
  /** JSON text of what was entered. */
  dataText?: string;
  /** 0 draft, 1 submitted, 2 accepted, 3 refused. */
  status?: number;
  timeInsert?: string;
  submitTime?: string;
}

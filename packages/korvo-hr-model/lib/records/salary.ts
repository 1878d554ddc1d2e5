import type { Choice, Id } from '@vorund/korvo-util';

/** One dated version of what somebody's work is worth: a grade, and a salary by the year, by a factor or by points. */
export interface EnoSalary extends Choice<'grade' | 'salaryBase' | 'salaryPlan'> {
  id?: Id;
  objectTypeId?: 'eno';
  /** The employment. */
  objectId?: Id;
  step?: number;
  yearSalay?: number | string;
  factor?: number | string;
  points?: number | string;
  dateFrom?: string;
  /** Absent while the version is in force. */
  dateTo?: string;
}

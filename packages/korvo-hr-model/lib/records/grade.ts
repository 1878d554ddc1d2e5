import type { Id } from '@vorund/korvo-util';

export interface Grade {
  id: Id;
  name?: string;
  gradeSeriesId?: Id;
  gradeSeriesName?: string;
  /** The level within the series. */
  levelSeq?: number;
  maxSteps?: number;
  /** Set on a sealed grade. */
  timeSealed?: string;
}

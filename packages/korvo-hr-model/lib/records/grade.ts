import type { Id } from './id';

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

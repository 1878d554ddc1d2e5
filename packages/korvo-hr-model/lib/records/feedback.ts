import type { Id } from '@vorund/korvo-util';

/** A 360-degree mission, as one who gives feedback in it sees it. */
export interface FeedbackMission {
  head: {
    id: Id;
    name?: string;
    /** 0 in preparation, 1 open, 2 closed. */
    status?: number;
    /** The highest score of one criterion. */
    fullMarksPoint?: number;
  };
  indexs?: FeedbackCriterion[] | null;
  /** The colleagues to be scored. */
  tos?: { enoId: Id; fullName?: string }[];
  lines?: FeedbackLine[] | null;
}

export interface FeedbackCriterion {
  indexId: Id;
  indexName?: string;
  /** A fraction of 1. */
  weight?: number;
}

/** One colleague's evaluation. */
export interface FeedbackLine {
  id: Id;
  toEnoId?: Id;
  /** Set once feedback was given. */
  feedbackTime?: string;
  feedbackPoints?: number;
  feedbackComment?: string;
  feedbacks?: { indexId: Id; evaluateLineId?: Id; points?: number }[];
}

import type { Grade } from '@vorund/korvo-hr-model/lib/records/grade';

/** 1 where the company's grades have steps. */
interface Steps {
  grade_step_enable?: number;
}

export type HrMgtParams = {
  Grade: Steps;
  /** Adds one where there is no `grade` yet. */
  GradeEdit: Steps & { grade?: Grade };
};

import type { Grade } from '@vorund/korvo-hr-model/lib/records/grade';
import type { Job } from '@vorund/korvo-hr-model/lib/records/job';
import type { Org, OrgManager } from '@vorund/korvo-hr-model/lib/records/org';
import type { Pos } from '@vorund/korvo-hr-model/lib/records/pos';
import type { OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Id } from '@vorund/korvo-util';

/** 1 where the company's grades have steps. */
interface Steps {
  grade_step_enable?: number;
}

/** Adds a record that is kept by date, corrects it, or begins a new version of it. */
export interface DatedEditor<R> {
  actionType: 'ADD' | 'EDIT' | 'CHANGE';
  /** The record's own, whatever its version, where there is one already. */
  id?: Id;
  /** The version in force. For a new record, what is known of it. */
  record?: Partial<R>;
}

export type OrganisationParams = {
  Org: undefined;
  OrgDetail: { orgId?: Id; orgName?: string };
  OrgBasicInfo: { orgId?: Id };
  OrgManager: { orgId?: Id };
  OrgEdit: DatedEditor<Org>;
  OrgManagerEdit: DatedEditor<OrgManager>;
  OrgTree: undefined;
  OrgTreeEdit: { actionType: 'EDIT' | 'CHANGE' };
  /** Both callbacks say why they refuse, and give nothing when they have done it. */
  OrgTreeNodeEdit: {
    orgNode: OrgTreeUnit;
    parentOrgNode?: OrgTreeUnit;
    onChange(change: { parentOrgId: Id }): string | undefined;
    onDelete(): string | undefined;
  };
  Job: undefined;
  JobDetail: { jobId?: Id };
  JobEdit: DatedEditor<Job>;
  /** Begins with the topmost unit. */
  Pos: { orgId?: Id; orgName?: string } | undefined;
  PosDetail: { posId?: Id };
  PosEdit: DatedEditor<Pos>;
  Grade: Steps;
  /** Adds one where there is no `grade` yet. */
  GradeEdit: Steps & { grade?: Grade };
  Report: undefined;
  System: undefined;
};

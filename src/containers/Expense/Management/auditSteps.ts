import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ParticipantList } from '@vorund/korvo-exp-model/lib/records/approval';
import { succeeded } from '@vorund/korvo-util';
import { isOn } from '../../../components/form/flags';
import { showErrorToast } from '../../../components/toast';
import { writeAudit } from '../../../helpers/audit';
import type { Performance } from '../../../helpers/perform';
import { run } from '../../../helpers/store';
import { type Auditor, hasAuditors } from './auditors';

export interface AuditStep {
  stepCode: string;
  isExpAudit: boolean;
  title: string;
  done: string;
}

/** What approvers have let pass is audited: reports, and cash advances. */
export const REPORTS: AuditStep = {
  stepCode: 'EXP-1-2-1-1',
  isExpAudit: true,
  title: '费用报销财务审计人',
  done: '已更新报销财务审计人',
};
export const ADVANCES: AuditStep = {
  stepCode: 'CASH-1-2-1-1',
  isExpAudit: false,
  title: '预支借款财务审计人',
  done: '已更新借款财务审计人',
};

const record = (uiOperationId: number, methodName: string, content: string) => ({
  uiId: 'Std.Desktop.ExpenseSetupAuditor',
  scId: 'Std.ClassExpenseSetup',
  uiOperationId,
  methodName,
  content,
});

/** `failed` stands above the service's own words. */
export async function readAuditors({ stepCode, isExpAudit }: AuditStep, failed?: string) {
  writeAudit(record(1, '获取审批人用户ID', `手机端：获取步骤 ${stepCode} 的审批人用户`));
  const answer = await run<ParticipantList>(
    exp.approveFlowAfStepApproverUserListGet({ stepCode, isExpAudit }),
  );
  if (succeeded(answer)) return answer.data ?? {};
  showErrorToast(answer, failed);
}

export const settingAuditors = ({ stepCode, done }: AuditStep, auditors: Auditor[]): Performance => {
  const objects = auditors.flatMap(({ userId }) =>
    userId ? { objectId: userId, objectTypeId: 'plf_user' } : [],
  );
  return {
    action: exp.approveFlowAfStepApproverUserListUpdate({
      stepCode,
      userList: { listSourceId: '1', objects },
    }),
    audit: record(3, '审批人用户设置', `手机端: 设置步骤${stepCode}`),
    done,
  };
};

/** Whether it is settled who audits. */
export async function hasAuditSetting(company: Session['company']): Promise<boolean> {
  const failed = '初始化基础信息失败，请检查用户权限';
  const reports = await readAuditors(REPORTS, failed);
  const advances = reports && (await readAuditors(ADVANCES, failed));
  if (reports && advances) return hasAuditors(reports) && hasAuditors(advances);
  return isOn(company?.completeExpenseInitSetup);
}

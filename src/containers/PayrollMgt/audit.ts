/** What the company keeps of who looked at its pay, or changed it. */
const payAudit = (scId: string) => (uiOperationId: number, methodName: string, content: string) => ({
  uiId: 'Std.Desktop.Payroll',
  scId,
  uiOperationId,
  methodName,
  content: `手机端: ${content}`,
});

export const payOrgAudit = (methodName: string, content = methodName) =>
  payAudit('Std.CLassPayOrg')(1, methodName, `薪酬表 ${content}`);

export const periodAudit = payAudit('Std.ClassPaySheet');

/** Of an open pay sheet. */
export const cacheAudit = payAudit('Std.ClassPaySheetPeriodCache');

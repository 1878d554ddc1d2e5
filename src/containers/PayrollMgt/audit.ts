/** What the company keeps of who looked at its pay, or changed it. */
export const payOrgAudit = (methodName: string, content = methodName) => ({
  uiId: 'Std.Desktop.Payroll',
  scId: 'Std.CLassPayOrg',
  uiOperationId: 1,
  methodName,
  content: `手机端: 薪酬表 ${content}`,
});

/** The same of an open pay sheet. */
export const cacheAudit = (uiOperationId: number, methodName: string, content: string) => ({
  uiId: 'Std.Desktop.Payroll',
  scId: 'Std.ClassPaySheetPeriodCache',
  uiOperationId,
  methodName,
  content: `手机端: ${content}`,
});

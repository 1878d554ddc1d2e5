/** What the company keeps of who looked at its pay, or changed it. */
export const payOrgAudit = (methodName: string, content = methodName) => ({
  uiId: 'Std.Desktop.Payroll',
  scId: 'Std.CLassPayOrg',
  uiOperationId: 1,
  methodName,
  content: `手机端: 薪酬表 ${content}`,
});

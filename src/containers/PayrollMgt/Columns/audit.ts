/** What the company keeps of who looked at the elements of its pay, or changed them. */
export const elementAudit = (uiOperationId: number, methodName: string, content = methodName) => ({
  uiId: 'Std.Desktop.PayrollSetup',
  scId: 'Std.ClassElement',
  uiOperationId,
  methodName,
  content: `手机端: 薪酬表设置 ${content}`,
});

/** The same for a pay sheet. */
export const sheetAudit = (...told: Parameters<typeof elementAudit>) => ({
  ...elementAudit(...told),
  scId: 'Std.ClassPaySheet',
});

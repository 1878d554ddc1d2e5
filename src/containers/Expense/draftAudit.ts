const audit = (uiOperationId: number, methodName: string, content = methodName) => ({
  uiOperationId,
  methodName,
  content: `手机端：${content}`,
});

export const openAudit = (id: unknown) => audit(1, '打开报销单草稿', `打开id ${id}的报销单草稿`);
export const submitAudit = (id: unknown) => audit(15, '提交报销单', `提交报销单id ${id}的报销单`);
export const readAudit = (methodName: string) => audit(1, methodName);
export const changeAudit = (methodName: string) => audit(3, methodName);

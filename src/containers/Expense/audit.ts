import type { AuditRecord } from '../../helpers/audit';

export const READ = 1;
export const ADD = 2;
export const UPDATE = 3;
export const DELETE = 6;
export const CLOSE = 7;
export const COPY = 14;
export const SUBMIT = 15;
export const UPLOAD = 92;

/** What the company keeps of an operation that an employee does on their own expenses. */
export const audit = (uiOperationId: number, methodName: string, content = methodName): AuditRecord => ({
  uiOperationId,
  methodName,
  content: `手机端：${content}`,
});

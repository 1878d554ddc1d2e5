/** Whether somebody works; nothing while it is not known. */
export function statusText(statusId?: number) {
  if (!statusId) return '';
  return statusId === 1 ? '工作' : '不工作';
}

import { v4 as uuid } from 'uuid';

export const terminalType = 'APHONE';

/** A browser has no id of its own: it gets one at its first visit. */
export async function uniqueId(): Promise<string> {
  const id = localStorage.getItem('browserId') ?? uuid();
  localStorage.setItem('browserId', id);
  return id;
}

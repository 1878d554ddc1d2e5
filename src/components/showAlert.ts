import { ask } from './ask';

/** A message that stays until it has been read. Gives what takes it away before. */
export const showAlert = (title: string, message?: string) => ask(title, message, { text: '知道了' });

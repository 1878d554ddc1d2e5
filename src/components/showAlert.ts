import { ask } from './ask';

/** A message that stays until it has been read. */
export const showAlert = (title: string, message?: string) => void ask(title, message, { text: '知道了' });

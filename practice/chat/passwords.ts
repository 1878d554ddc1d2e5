import { createCipheriv, randomUUID } from 'node:crypto';
import { XMPP_PASSWORD_KEY } from '../../src/config/settings';

const passwords = new Map<string, string>();

export const isPassword = (jid: string, password: string) => passwords.get(jid) === password;

/** The password of a chat identity, as the session record carries it. */
export function encryptedPassword(jid: string): string {
  const password = passwords.get(jid) ?? randomUUID();
  passwords.set(jid, password);
  const cipher = createCipheriv('aes-128-ecb', Buffer.from(XMPP_PASSWORD_KEY, 'hex'), null);
  return cipher.update(password, 'utf8', 'base64') + cipher.final('base64');
}

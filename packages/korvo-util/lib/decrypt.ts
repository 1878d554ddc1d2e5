import { ecb } from '@noble/ciphers/aes.js';
import { hexToBytes } from '@noble/ciphers/utils.js';

/** AES-128, ECB, PKCS#7: hexadecimal key, Base64 ciphertext, UTF-8 text. */
export function decrypt(key: unknown, ciphertext: unknown): string {
  if (typeof key !== 'string' || typeof ciphertext !== 'string') return '';
  const bytes = Uint8Array.from(atob(ciphertext), (char) => char.charCodeAt(0));
  return new TextDecoder().decode(ecb(hexToBytes(key)).decrypt(bytes));
}

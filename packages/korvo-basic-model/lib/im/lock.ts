import { gcm } from '@noble/ciphers/aes.js';
import { bytesToHex, bytesToUtf8, hexToBytes, managedNonce, utf8ToBytes } from '@noble/ciphers/utils.js';

/** Closes texts with a secret that only a session brings, and opens them with it. */
export type Lock = ReturnType<typeof createLock>;

const KEY_BYTES = 16;

/** The secret is the chat password as the session has it: encrypted, in Base64. */
export function createLock(secret: string) {
  const key = Uint8Array.from(atob(secret), (char) => char.charCodeAt(0)).slice(0, KEY_BYTES);
  const cipher = managedNonce(gcm)(key);
  return {
    close: (text: string) => text && bytesToHex(cipher.encrypt(utf8ToBytes(text))),
    /** Nothing for a text that was not closed with this secret. */
    open(text: string): string | undefined {
      try {
        return text && bytesToUtf8(cipher.decrypt(hexToBytes(text)));
      } catch {
        return undefined;
      }
    },
  };
}

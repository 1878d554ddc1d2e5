import { randomInt, randomUUID } from 'node:crypto';
import { Refusal } from '../refusal';

/** The codes that were sent, by the token that names each. */
const sentCodes = new Map<string, { mobile: string; code: string }>();

export function sendCode(mobile: string) {
  const token = randomUUID();
  const code = String(randomInt(100_000, 1_000_000));
  sentCodes.set(token, { mobile, code });
  return { token, code };
}

export const mobileOfToken = (token: string) => sentCodes.get(token)?.mobile;

/** Gives the number that the code was sent to. A code serves once. */
export function redeemCode({ token, verificationCode }: { token: string; verificationCode: string }): string {
  const sent = sentCodes.get(token);
  if (!sent) throw new Refusal('请先获取验证码');
  if (sent.code !== String(verificationCode).trim()) throw new Refusal('验证码错误，请重新输入');
  sentCodes.delete(token);
  return sent.mobile;
}

const SECRET = /password|token|verificationcode/i;
const MASK = '***';

/** JSON text for a log line: credentials are masked at any depth. */
export function masked(value: unknown): string {
  return JSON.stringify(value, (key, member) => (key === 'sessionId' || SECRET.test(key) ? MASK : member));
}

/** A request without a session id is a sign-in: its answer's data is the new session id. */
export function maskedAnswer(answer: unknown, request: unknown): string {
  const hasSession = Boolean((request as { sessionId?: unknown } | undefined)?.sessionId);
  return masked(hasSession || !(answer instanceof Object) ? answer : { ...answer, data: MASK });
}

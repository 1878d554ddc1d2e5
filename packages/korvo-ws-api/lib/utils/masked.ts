const SECRET = /password|token|verificationcode/i;
const MASK = '***';

const isSecret = (key: string) => key === 'sessionId' || SECRET.test(key);

/** A file that is written out as its own address. */
const isFile = (value: unknown) => typeof value === 'string' && value.startsWith('data:');

/** JSON text for a log line: credentials are masked at any depth, and so are whole files. */
export function masked(value: unknown): string {
  return JSON.stringify(value, (key, member) => (isSecret(key) || isFile(member) ? MASK : member));
}

/** A request without a session id is a sign-in: its answer's data is the new session id. */
export function maskedAnswer(answer: unknown, request: unknown): string {
  const hasSession = Boolean((request as { sessionId?: unknown } | undefined)?.sessionId);
  return masked(hasSession || !(answer instanceof Object) ? answer : { ...answer, data: MASK });
}

const SECRET = /password|token|verificationcode/i;
const MASK = '***';

const isSecret = (key: string) => key === 'sessionId' || SECRET.test(key);

/** A file that is written out as its own address. */
const isFile = (value: unknown) => typeof value === 'string' && value.startsWith('data:');

/** JSON text for a log line: credentials are masked at any depth, and so are whole files. */
function masked(value: unknown): string {
  return JSON.stringify(value, (key, member) => (isSecret(key) || isFile(member) ? MASK : member));
}

let showsRecords = true;

/** Builds for real services log which operations ran, and nothing of what people have there. */
export const logRecords = (isOn: boolean) => {
  showsRecords = isOn;
};

/** What is sent: without records, its fields' names alone. */
export const maskedRequest = (fields: unknown) =>
  masked(showsRecords ? fields : Object.fromEntries(Object.keys(fields ?? {}).map((name) => [name, MASK])));

/** A request without a session id is a sign-in: its answer's data is the new session id. */
export function maskedAnswer(answer: unknown, request: unknown): string {
  const hasSession = Boolean((request as { sessionId?: unknown } | undefined)?.sessionId);
  return masked(
    (hasSession && showsRecords) || !(answer instanceof Object) ? answer : { ...answer, data: MASK },
  );
}

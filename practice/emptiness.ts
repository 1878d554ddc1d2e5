type Members = Record<string, unknown>;

const isRecord = (data: unknown): data is Members =>
  typeof data === 'object' && data !== null && Object.getPrototypeOf(data) === Object.prototype;

/**
 * The answer as a service may send it that has nothing to say about some members: they are null, also where another
 * record of the same list alone has them, or they are left out.
 */
export function withEmptyMembers(data: unknown, emptyAs: null | undefined): unknown {
  if (Array.isArray(data)) {
    const records = data.filter(isRecord);
    const members = Object.fromEntries(records.flatMap(Object.keys).map((member) => [member, emptyAs]));
    return data.map((one) => withEmptyMembers(isRecord(one) ? { ...members, ...one } : one, emptyAs));
  }
  if (!isRecord(data)) return data;
  return Object.fromEntries(
    Object.entries(data).map(([member, value]) => [member, withEmptyMembers(value ?? emptyAs, emptyAs)]),
  );
}

import type { Json, Operation } from '@vorund/korvo-util';
import { withEmptyMembers } from './emptiness';
import { type Session, sessionOf } from './world/sessions';

type Fields<O> = O extends Operation<infer F> ? Record<F, Json> : never;

type Handlers<Service, More extends unknown[]> = {
  [O in keyof Service as Service[O] extends Operation ? O : never]?: (
    fields: Fields<Service[O]>,
    ...more: More
  ) => unknown;
};

/** Gives the answer's data, or throws a refusal. `origin` is the address that the client called. */
export type Played = Record<string, (body: Json, origin: string) => unknown>;

/** A list that the service sends record by record. */
export class StreamedList {
  constructor(readonly records: unknown[]) {}
}

/** Plays operations of one service client, by their names there. */
export function play<Service>(handlers: Handlers<Service, [Session]>): Played {
  return Object.fromEntries(
    Object.entries<Json>(handlers).map(([operation, handle]) => [
      operation,
      (body: Json, origin: string) => {
        const session = sessionOf(body.sessionId);
        session.origin = origin;
        const emptyAs = session.isAskedAgain(operation) ? undefined : null;
        const answer = handle(body, session);
        return answer instanceof StreamedList
          ? new StreamedList(answer.records.map((record) => withEmptyMembers(record, emptyAs)))
          : withEmptyMembers(answer, emptyAs);
      },
    ]),
  );
}

/** The same for operations that need no session. */
export const playOpenly = <Service>(handlers: Handlers<Service, []>) => handlers as Played;

import { capitalize, type Operation, type Words, words } from '@vorund/korvo-util';
import { request } from './request';

/** The names of the fields that follow `sessionId` in the body, in order; or a body without `sessionId`; or none. */
type Fields = string | { only: string } | null;

type Table = Record<string, Record<string, Fields>>;

type ArgumentOf<F> = F extends string
  ? 'sessionId' | Words<F>
  : F extends { only: infer O extends string }
    ? Words<O>
    : never;

type Rows<T> = { [E in keyof T]: { [V in keyof T[E]]: [E, V, T[E][V]] }[keyof T[E]] }[keyof T];

type Operations<T> = {
  [R in Rows<T> as R extends [infer E extends string, infer V extends string, unknown]
    ? `${E}${Capitalize<V>}`
    : never]: R extends [unknown, unknown, infer F] ? Operation<ArgumentOf<F>> : never;
};

/**
 * The client of one service. `{ myTime: { punch: 'punch' } }` gives `myTimePunch({ sessionId, punch })`, which posts
 * to `/myTime/punch`. An entity's `_` is a `/` of the path. Operations work apart from the client and read its host
 * when called.
 */
export function defineService<const T extends Table>(name: string, table: T) {
  let host = '';
  const operations: Record<string, Operation> = {};

  for (const [entity, verbs] of Object.entries(table)) {
    for (const [verb, fields] of Object.entries(verbs)) {
      const operation = entity + capitalize(verb);
      const path = `/${entity.replace('_', '/')}/${verb}`;
      operations[operation] = defineOperation(operation, fields, (body) => request(host + path, body));
    }
  }

  return Object.assign(operations as Operations<T>, {
    setHost(value?: string) {
      console.log(`[@vorund/korvo-ws-api/lib/${name}] setHost: ${value}`);
      host = value || '';
    },
    getHost: () => host,
  });
}

function defineOperation(
  operation: string,
  fields: Fields,
  post: (body?: object) => ReturnType<Operation>,
): Operation {
  const names =
    fields === null ? [] : words(typeof fields === 'string' ? `sessionId ${fields}`.trimEnd() : fields.only);
  const call = async (args?: Record<string, unknown>) => {
    if (fields === null) return post();
    if (!args) throw new Error(`${operation} needs its arguments`);
    return post(Object.fromEntries(names.filter((name) => name in args).map((name) => [name, args[name]])));
  };
  // A launch makes them all: written one by one they take a quarter of the time that Object.assign does.
  call.operation = operation;
  call.fields = names;
  return call;
}

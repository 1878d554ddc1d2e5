import type { Json, Reducer } from '@vorund/korvo-util';

/** What changes a state by the fields of a payload. */
export type Operation<S> = (state: S, payload: Json) => S;

/** The reducers of a model that leave their work to operations of the same names. */
export const onPayload = <S>(operations: Record<string, Operation<S>>): Record<string, Reducer<S>> =>
  Object.fromEntries(
    Object.entries(operations).map(([name, operation]) => [
      name,
      (state: S, { payload }: { payload?: Json }) => operation(state, payload),
    ]),
  );

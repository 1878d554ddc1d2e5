import {
  type Action,
  type Envelope,
  type Json,
  type Operation,
  succeeded,
  type Tools,
} from '@vorund/korvo-util';
import type { DicRow } from './records/dictionary';

/** What the store knows of a table: its rows, or why it has none. */
interface TableRows {
  data: DicRow[];
  errorCode?: string | number;
  errorMsg?: unknown;
  loading?: boolean;
}

export type Tables = Record<string, TableRows | undefined>;

/** A reducer that replaces all that is known of one table. */
export const keepTable =
  <K extends string>(cache: K) =>
  <S extends Record<K, Tables>>(state: S, { payload }: Action): S => {
    const { tableName, data = [], errorCode, errorMsg, loading } = payload;
    if (!tableName) return state;
    return { ...state, [cache]: { ...state[cache], [tableName]: { data, errorCode, errorMsg, loading } } };
  };

const outcome = (answer: Envelope) =>
  succeeded(answer)
    ? { data: answer.data }
    : { data: [], errorCode: answer.code, errorMsg: answer.description };

/** Reads one table. The store shows that it loads, and how that ended. */
export const readTable =
  (operation: Operation, reducer: string) =>
  async ({ payload, put, call, settle }: Tools) => {
    const keep = (known: Partial<TableRows>) =>
      put({ type: reducer, payload: { tableName: payload.tableName, ...known } });
    keep({ loading: true });
    try {
      const answer = await call(operation);
      keep({ ...outcome(answer), loading: false });
      settle(answer);
    } catch (error) {
      keep({ errorCode: (error as Json)?.response?.status, errorMsg: error, loading: false });
      throw error;
    }
  };

/** Reads many tables, one after another. A table whose request fails keeps what it had. */
export const readTables =
  (operation: Operation, tableNames: string[], reducer: string) =>
  async ({ payload: { sessionId }, put, call }: Tools) => {
    for (const tableName of tableNames) {
      try {
        const answer = await call(operation, { sessionId, tableName, allRows: 1 });
        put({ type: reducer, payload: { tableName, ...outcome(answer) } });
      } catch {}
    }
  };

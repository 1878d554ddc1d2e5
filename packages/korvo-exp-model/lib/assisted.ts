import { type Effect, load, type Operation } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';

/** What an employee's own operations are called, and those by which the report side does the same for the employee. */
const TWINS = [
  ['myReportDraft', 'reportAssistDraft'],
  ['myReceipt', 'reportAssistPersistReceipt'],
  ['receiptRecognize', 'reportAssistReceiptRecognize'],
];

type Assisted<E> = {
  [N in keyof E]: E[N] extends Effect<infer F, infer K, infer G> ? Effect<F | 'context', K, G> : never;
};

/** The same effects, each calling the twin of its operation when the payload's `context` is "manage". */
export const assisted = <E extends Record<string, Effect>>(effects: E) =>
  Object.fromEntries(
    Object.entries(effects).map(([name, { operation, key, options }]) => {
      const own = operation as Operation;
      const [prefix, twin] = TWINS.find(([start]) => own.operation.startsWith(start)) as string[];
      const manage = expApi[own.operation.replace(prefix, twin) as keyof typeof expApi] as Operation;
      return [name, load(own, key as string, { ...options, manage })];
    }),
  ) as unknown as Assisted<E>;

import { type Effect, type Flag, load, type Operation } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';

/** What an employee's own operations are called, and those by which the report side does the same for the employee. */
const TWINS = [
  ['myReportDraft', 'reportAssistDraft'],
  ['myReceipt', 'reportAssistPersistReceipt'],
  ['receiptRecognize', 'reportAssistReceiptRecognize'],
];

/** The same effect, which calls the twin of its operation when the payload's `context` is "manage". */
export function assisted<F extends string, K extends string, G extends Flag | undefined>(
  effect: Effect<F, K, G>,
) {
  const { operation, key, options } = effect as Required<Effect<F, K, G>>;
  const [own, twin] = TWINS.find(([prefix]) => operation.operation.startsWith(prefix)) as string[];
  const manage = expApi[operation.operation.replace(own, twin) as keyof typeof expApi] as Operation;
  return load(operation, key, { ...options, manage }) as unknown as Effect<F | 'context', K, G>;
}

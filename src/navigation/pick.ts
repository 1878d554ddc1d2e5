import { openRoute } from './navigation';
import type { RouteName, Routes } from './routes';

/** The routes that hand back a choice. */
type PickerName = { [N in RouteName]: 'onDone' extends keyof Routes[N] ? N : never }[RouteName];

/** What the same route takes and gives when one is chosen, and when several are. */
type One<N extends PickerName> = Exclude<Routes[N], { multiple: true }>;
type Several<N extends PickerName> = Extract<Routes[N], { multiple: true }>;

/** Where a picker tells more than one thing, the last is the choice itself. */
type Choice<Params> = Params extends { onDone?: (...told: infer Told) => void }
  ? Told extends [...unknown[], infer C]
    ? C
    : never
  : never;

/** Opens a picker and waits for the choice. The promise never settles when the person closes it without one. */
export function pick<N extends PickerName>(
  name: N,
  params: Omit<Several<N>, 'onDone'>,
): Promise<Choice<Several<N>>>;
export function pick<N extends PickerName>(name: N, params: Omit<One<N>, 'onDone'>): Promise<Choice<One<N>>>;
export function pick(name: PickerName, params: object): Promise<unknown> {
  return new Promise((resolve) => {
    const onDone = (...told: unknown[]) => resolve(told.at(-1));
    openRoute(name, { ...params, onDone });
  });
}

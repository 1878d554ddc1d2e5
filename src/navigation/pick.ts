import type { Json } from '@vorund/korvo-util';
import { navigation } from './navigation';
import type { RouteName, Routes } from './routes';

/** The routes that hand back a choice. */
type PickerName = {
  [N in RouteName]: Routes[N] extends { onDone?: infer F } ? (F extends undefined ? never : N) : never;
}[RouteName];

type Choice<N extends PickerName> = Routes[N] extends { onDone?: (choice: infer C) => void } ? C : Json;

/** Opens a picker and waits for the choice. The promise never settles when the person closes it without one. */
export function pick<N extends PickerName>(name: N, params: Omit<Routes[N], 'onDone'>): Promise<Choice<N>> {
  return new Promise((onDone) => {
    navigation.navigate({ name, params: { ...params, onDone } } as never);
  });
}

import { type ComponentType, lazy } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each screen types its own props by its route's name
export type Screen = ComponentType<any>;

/** A screen's code is loaded when it is first opened, so a launch costs the same however many there are. */
export const screen = (load: () => Promise<{ default: Screen }>): Screen => lazy(load);

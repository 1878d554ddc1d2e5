import type { ComponentType } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each screen types its own props by its route's name
type Component = ComponentType<any>;

/** One route's screen. Its code runs when it is first opened, so a start costs the same however many there are. */
export interface Screen {
  title: string;
  getComponent(): Component;
}

/** `load` requires the screen's module: `screen(() => require('./LoginQR'), '确认登录')`. */
export function screen(load: () => { default: Component }, title = ''): Screen {
  let component: Component | undefined;
  return {
    title,
    getComponent() {
      component ??= load().default;
      return component;
    },
  };
}

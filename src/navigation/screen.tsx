import { type ComponentType, memo, useEffect, useState } from 'react';
import { Busy } from '../components/Busy';
import { EmptyList } from '../components/EmptyList';

// biome-ignore lint/suspicious/noExplicitAny: each screen types its own props by its route's name
type Component = ComponentType<any>;

/** One route's screen. Its code is loaded when it is first opened, so a launch costs the same however many there are. */
export interface Screen {
  title?: string;
  load(): Promise<void>;
  Component?: Component;
}

export function screen(load: () => Promise<{ default: Component }>, title = ''): Screen {
  return {
    title,
    async load() {
      this.Component ??= (await load()).default;
    },
  };
}

/** React's own lazy components would keep their placeholder for a third of a second. */
export const LoadedScreen = memo(({ screen, ...props }: { screen: Screen }) => {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const { Component } = screen;

  useEffect(() => {
    if (state !== 'loading' || screen.Component) return;
    screen.load().then(
      () => setState('ready'),
      () => setState('failed'),
    );
  }, [screen, state]);

  if (Component) return <Component {...props} />;
  return state === 'failed' ? (
    <EmptyList text="页面没能打开" onRetry={() => setState('loading')} />
  ) : (
    <Busy />
  );
});

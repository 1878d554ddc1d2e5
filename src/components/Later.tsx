import { type ComponentType, useEffect, useState } from 'react';
import { LoadingView } from './LoadingView';
import { EmptyList } from './list/EmptyList';

interface Piece<P> {
  load(): Promise<void>;
  Component?: ComponentType<P>;
}

/** A large component, whose code is loaded when it is first shown. */
export function later<P>(load: () => Promise<{ default: ComponentType<P> }>): Piece<P> {
  return {
    async load() {
      this.Component ??= (await load()).default;
    },
  };
}

interface Props<P> {
  piece: Piece<P>;
  props: P;
}

/** React's own lazy components would keep their placeholder for a third of a second. */
export function Later<P extends object>({ piece, props }: Props<P>) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const { Component } = piece;

  useEffect(() => {
    if (state !== 'loading' || piece.Component) return;
    piece.load().then(
      () => setState('ready'),
      () => setState('failed'),
    );
  }, [piece, state]);

  if (Component) return <Component {...props} />;
  if (state === 'failed') return <EmptyList text="没能打开" onRetry={() => setState('loading')} />;
  // It may stand on a card as well as on a page.
  return <LoadingView loading style={{ backgroundColor: 'transparent' }} />;
}

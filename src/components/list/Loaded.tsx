import { type ReactNode, useEffect, useState } from 'react';
import { LoadingView } from '../LoadingView';
import { useLatest } from '../useLatest';
import { EmptyList } from './EmptyList';

interface Props<T> {
  /** Gives nothing when the reading fails. */
  load(): Promise<T | undefined>;
  /** `again` reads once more, and leaves in sight what is there. */
  children(loaded: T, again: () => Promise<void>): ReactNode;
  /** What an empty list offers. */
  onAdd?(again: () => Promise<void>): void;
}

/** Reads a record or a list afresh each time it opens. A failure can be tried again. */
export function Loaded<T extends object>({ load, children, onAdd }: Props<T>) {
  const [loaded, setLoaded] = useState<T>();
  const [isLoading, setLoading] = useState(true);
  const latest = useLatest();

  // biome-ignore lint/correctness/useExhaustiveDependencies: what a screen was opened with never changes
  useEffect(() => {
    if (!isLoading) return;
    void latest(load(), (answer) => {
      setLoaded(answer);
      setLoading(false);
    });
  }, [isLoading]);

  const again = () =>
    latest(load(), (answer) => {
      if (answer) setLoaded(answer);
    });

  if (isLoading) return <LoadingView loading />;
  if (!loaded) return <EmptyList text="未能读取" onRetry={() => setLoading(true)} />;
  if (Array.isArray(loaded) && loaded.length === 0)
    return <EmptyList onAdd={onAdd && (() => onAdd(again))} />;
  return children(loaded, again);
}

import { type ReactNode, useEffect, useState } from 'react';
import { useLatest } from '../helpers/useLatest';
import { EmptyList } from './EmptyList';
import { LoadingView } from './LoadingView';

interface Props<T> {
  /** Gives nothing when the reading fails. */
  load(): Promise<T | undefined>;
  children(loaded: T): ReactNode;
}

/** Reads a record or a list afresh each time it opens. A failure can be tried again. */
export function Loaded<T extends object>({ load, children }: Props<T>) {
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

  if (isLoading) return <LoadingView loading />;
  if (!loaded) return <EmptyList text="未能读取" onRetry={() => setLoading(true)} />;
  if (Array.isArray(loaded) && loaded.length === 0) return <EmptyList />;
  return children(loaded);
}

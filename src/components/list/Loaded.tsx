import { handleError } from '@vorund/korvo-util';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Boundary } from '../Boundary';
import { LoadingView } from '../LoadingView';
import { useLatest } from '../useLatest';
import { useReadAgain } from './changes';
import { EmptyList } from './EmptyList';

interface Props<T> {
  /** Gives nothing when the reading fails. */
  load(): Promise<T | undefined>;
  /** `again` reads once more, and leaves in sight what is there. */
  children(loaded: T, again: () => Promise<void>): ReactNode;
  /** What an empty list offers. */
  onAdd?(): void;
}

/**
 * Reads a record or a list when it opens, and again in place whenever something has been changed. A failure can be tried
 * again, be it of the reading or of the drawing. Another `key` begins anew.
 */
export function Loaded<T extends object>({ load, children, onAdd }: Props<T>) {
  const [loaded, setLoaded] = useState<T>();
  const [isLoading, setLoading] = useState(true);
  const latest = useLatest();
  const newestLoad = useRef(load);
  newestLoad.current = load;

  const again = useCallback(
    () =>
      latest(attempt(newestLoad.current), (answer) => {
        if (answer) setLoaded(answer);
        setLoading(false);
      }),
    [latest],
  );
  useEffect(() => void again(), [again]);
  useReadAgain(again);

  const begin = () => {
    setLoading(true);
    void again();
  };

  if (isLoading) return <LoadingView loading />;
  if (!loaded) return <EmptyList text="未能读取" onRetry={begin} />;
  if (Array.isArray(loaded) && loaded.length === 0) return <EmptyList onAdd={onAdd} />;
  return (
    <Boundary of={loaded} instead={() => <EmptyList text="未能显示" onRetry={begin} />}>
      <Drawn draw={() => children(loaded, again)} />
    </Boundary>
  );
}

/** Draws inside the boundary. */
const Drawn = ({ draw }: { draw(): ReactNode }) => draw();

/** What a service sends may be no record at all, or make the reading stumble. */
async function attempt<T>(load: () => Promise<T | undefined>) {
  try {
    const answer = await load();
    return typeof answer === 'object' && answer !== null ? answer : undefined;
  } catch (error) {
    handleError(error);
  }
}

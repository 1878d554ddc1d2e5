import { handleError } from '@vorund/korvo-util';
import { memo, type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { Boundary } from '../Boundary';
import { LoadingView } from '../LoadingView';
import { TapCover } from '../TapCover';
import { useLatest } from '../useLatest';
import { type Outdated, OutdatedContext, useHasArrived, useReadAgain } from './changes';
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
 * Reads a record or a list when it opens, and again in place whenever something has been changed. A failure can be
 * tried again, be it of the reading or of the drawing. Another `key` begins anew.
 */
export function Loaded<T extends object>(props: Props<T>) {
  // What is still being sent would be missing from what is read, and be lost once that is saved.
  return useHasArrived() ? <Reading {...props} /> : <LoadingView loading />;
}

function Reading<T extends object>({ load, children, onAdd }: Props<T>) {
  const [loaded, setLoaded] = useState<T>();
  const [isLoading, setLoading] = useState(true);
  const [outdated, setOutdated] = useState<Outdated>();
  const latest = useLatest();
  const newestLoad = useRef(load);
  newestLoad.current = load;

  const again = useCallback(
    () =>
      latest(attempt(newestLoad.current), (answer) => {
        if (answer) setLoaded(answer);
        setLoading(false);
        setOutdated((before) => (answer || !before ? undefined : 'failed'));
      }),
    [latest],
  );
  useEffect(() => void again(), [again]);
  const readChange = useCallback(() => {
    setOutdated('reading');
    return again();
  }, [again]);
  useReadAgain(readChange);
  const freshness = useMemo(() => ({ outdated, readAgain: () => void readChange() }), [outdated, readChange]);

  const begin = () => {
    setLoading(true);
    void again();
  };

  function page() {
    if (isLoading) return <LoadingView loading />;
    if (!loaded) return <EmptyList text="未能读取" onRetry={begin} />;
    if (Array.isArray(loaded) && loaded.length === 0) return <EmptyList onAdd={onAdd} />;
    return (
      <Boundary of={loaded} instead={() => <EmptyList text="未能显示" onRetry={begin} />}>
        <Drawn draw={children as Draw} loaded={loaded} again={again} />
      </Boundary>
    );
  }
  return (
    <OutdatedContext value={freshness}>
      {page()}
      {/* The second of two taps on "停用" would stop the next account, one on "重试" press the row that comes there. */}
      <TapCover top={isLoading ? undefined : (loaded ?? 'failed')} />
    </OutdatedContext>
  );
}

type Draw = (loaded: object, again: () => Promise<void>) => ReactNode;

/** Renders inside the boundary, which catches its failures, and not again just because a change is being read. */
const Drawn = memo(({ draw, loaded, again }: { draw: Draw; loaded: object; again(): Promise<void> }) =>
  draw(loaded, again),
);

/** A service may send something else than a record, over which `load` may fail. */
async function attempt<T>(load: () => Promise<T | undefined>) {
  try {
    const answer = await load();
    return typeof answer === 'object' && answer !== null ? answer : undefined;
  } catch (error) {
    handleError(error);
  }
}

import type { EffectAction } from '@vorund/korvo-util';
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { EmptyList } from '../../components/EmptyList';
import { LoadingView } from '../../components/LoadingView';
import { perform } from '../../helpers/perform';
import { getState } from '../../store';

interface Props<T> {
  listGet(args: { sessionId: unknown }): EffectAction<T[]>;
  children(rows: T[]): ReactNode;
}

/** Reads a list when it opens. A failure can be tried again: going back would cost the person another code. */
export function LoadedRows<T>({ listGet, children }: Props<T>) {
  const [rows, setRows] = useState<T[]>();
  const [isLoading, setLoading] = useState(true);

  const load = useCallback(async () => {
    setLoading(true);
    const answer = await perform({ action: listGet({ sessionId: getState().user.sessionId }) });
    if (answer) setRows(answer.data ?? []);
    setLoading(false);
  }, [listGet]);

  useEffect(() => void load(), [load]);

  if (isLoading) return <LoadingView loading />;
  if (rows) return children(rows);
  return <EmptyList text="未能读取" onRetry={load} />;
}

import { type ReactNode, useEffect, useState } from 'react';
import { EmptyList } from '../../../components/EmptyList';
import { LoadingView } from '../../../components/LoadingView';
import { useLatest } from '../../../helpers/useLatest';

interface Props<Row> {
  /** Gives nothing when the reading fails. */
  load(): Promise<Row[] | undefined>;
  children(rows: Row[]): ReactNode;
}

/** Reads rows afresh each time it opens. A failure can be tried again. */
export function Loaded<Row>({ load, children }: Props<Row>) {
  const [rows, setRows] = useState<Row[]>();
  const [isLoading, setLoading] = useState(true);
  const latest = useLatest();

  // biome-ignore lint/correctness/useExhaustiveDependencies: what a picker was opened with never changes
  useEffect(() => {
    if (!isLoading) return;
    void latest(load(), (loaded) => {
      setRows(loaded);
      setLoading(false);
    });
  }, [isLoading]);

  if (isLoading) return <LoadingView loading />;
  if (!rows) return <EmptyList text="未能读取" onRetry={() => setLoading(true)} />;
  if (rows.length === 0) return <EmptyList />;
  return children(rows);
}

import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { Bound } from '../../../components/form/formTable';
import { RetryRow, UNREAD } from '../../../components/form/RetryRow';
import { color } from '../../../components/theme';
import { showHint } from '../../../components/toast';
import { useLatest } from '../../../components/useLatest';

/** Where a value comes from: it is known, the service knows it, or something is missing for it, which may be told. */
export interface Source<T> {
  value?: T;
  ask?(): Promise<{ data: T } | undefined>;
  missing?: string;
}

interface Lookup<T> {
  source: Source<T>;
  /** The values of the form that the source depends on. */
  of: unknown[];
  show(value: T): string | number | null | undefined;
}

/** Makes a form's row of a value that follows from others. Nothing is sent while the service has still to tell it. */
export const lookup = <T,>(settings: Lookup<T>) => ({
  row: 'own' as const,
  check: (value: T | undefined) => (settings.source.ask && value === undefined ? UNREAD : undefined),
  draw: (bound: Bound<T | undefined>) => <LookupRow {...settings} {...bound} />,
});

/** The value is unknown from every change of the others until the newest answer has come. */
function LookupRow<T>({
  source,
  of,
  show,
  value,
  onChange: _,
  fill,
  ...row
}: Lookup<T> & Bound<T | undefined>) {
  const [state, setState] = useState<'settled' | 'asking' | 'failed'>('settled');
  const [attempt, setAttempt] = useState(0);
  const isNew = useRef(true);
  const latest = useLatest();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the source changes only with what it depends on
  useEffect(() => {
    const answering = source.ask?.();
    fill(source.value);
    setState(answering ? 'asking' : 'settled');
    void latest(Promise.resolve(answering), (answer) => {
      if (answer) fill(answer.data);
      if (answering) setState(answer ? 'settled' : 'failed');
    });
    if (source.missing && !isNew.current) showHint(source.missing);
    isNew.current = false;
  }, [attempt, ...of]);

  if (state === 'failed') return <RetryRow {...row} onPress={() => setAttempt(attempt + 1)} />;
  return (
    <FormFieldRow
      {...row}
      value={value === undefined ? undefined : show(value)}
      placeholder="无需输入"
      renderValue={state === 'asking' ? () => <ActivityIndicator color={color.label} /> : undefined}
    />
  );
}

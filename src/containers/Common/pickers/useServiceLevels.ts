import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';
import { type EffectAction, succeeded } from '@vorund/korvo-util';
import { useEffect, useState } from 'react';
import { useLatest } from '../../../components/useLatest';
import { listOf } from '../../../helpers/records';
import { run } from '../../../helpers/store';
import type { PickerParams } from '../../../navigation/params/pickers';

interface Shown {
  /** The rows that were opened to get here. */
  path: DicRow[];
  isFound: boolean;
  /** Absent until a reading succeeds. */
  rows?: DicRow[];
}

export interface Service {
  open(path: DicRow[]): EffectAction<DicRow[] | null>;
  search(text: string): EffectAction<DicRow[] | null>;
}

/**
 * Rows on levels that the service gives one at a time, and finds by a text. Where the person stands changes only with
 * the answer, so a failure leaves everything as it was.
 */
export function useServiceLevels(
  value: PickerParams['SchoolSelectModal']['value'],
  { open, search }: Service,
) {
  const before = value as DicRow | null | undefined;
  const [choice, choose] = useState(before);
  const [shown, setShown] = useState<Shown>({ path: [], isFound: false });
  const [text, setText] = useState('');
  const [isLoading, setLoading] = useState(true);
  const latest = useLatest();

  function show(action: EffectAction<DicRow[] | null>, next: Omit<Shown, 'rows'>) {
    setLoading(true);
    void latest(run(action), (answer) => {
      setLoading(false);
      if (succeeded(answer)) setShown({ ...next, rows: listOf(answer.data) });
    });
  }

  function openPath(path: DicRow[]) {
    setText('');
    show(open(path), { path, isFound: false });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the picker opens
  useEffect(() => openPath([]), []);

  return {
    ...shown,
    text,
    isLoading,
    choice,
    choose,
    enter: (row: DicRow) => openPath([...shown.path, row]),
    /** One level up, with nothing of what was marked here. */
    leave() {
      choose(before);
      openPath(shown.path.slice(0, -1));
    },
    type(typed: string) {
      // What was marked before would be confirmed out of sight.
      choose(null);
      setText(typed);
      show(search(typed), { path: shown.path, isFound: true });
    },
  };
}

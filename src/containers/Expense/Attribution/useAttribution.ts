import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import { type Id, takeTurns } from '@vorund/korvo-util';
import { useEffect, useRef, useState } from 'react';
import type { ChosenRow } from '../../../components/form/choices';
import { whileBusy } from '../../../components/toast';
import { listOf } from '../../../helpers/records';
import { noteScreen } from '../../../navigation/navigation';
import type { ReportRole } from '../../../navigation/params/expense';
import { calculateCells } from '../companyRules';
import { withCell } from './attribution';

interface Attributed {
  columns: PropertyColumn[];
  /** Whose options count. */
  role: ReportRole;
  cells?: PropertyCell[] | null;
  /** What the report has, where a line of it can follow that; and whether the line does so. */
  report?: PropertyCell[] | null;
  follows?: boolean;
  /** Of the line. */
  expTypeId?: Id | null;
  isReadOnly?: boolean;
}

/** What expenses belong to, as somebody changes it. The company's rules fill in what follows from each choice. */
export function useAttribution(attributed: Attributed) {
  const { columns, role, report, expTypeId, isReadOnly = false } = attributed;
  const [held, setHeld] = useState({
    cells: listOf(attributed.cells),
    follows: Boolean(report && attributed.follows),
  });
  const latest = useRef(held);
  const [inTurn] = useState(takeTurns);

  function hold(patch: Partial<typeof held>) {
    latest.current = { ...latest.current, ...patch };
    setHeld(latest.current);
  }

  /** A change that the service cannot work out is dropped: nothing is sent later that nobody sees. */
  const calculate = (change: (cells: PropertyCell[]) => PropertyCell[], ofType?: Id | null) =>
    inTurn(async () => {
      const cells = await calculateCells(change(latest.current.cells), { expTypeId: ofType });
      if (cells) hold({ cells });
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it opens
  useEffect(() => {
    if (isReadOnly || held.follows) return;
    const empty = columns.map(({ colId }) => ({ colId, value: null, valueName: null }));
    void calculate((cells) => (cells.length ? cells : empty), expTypeId ?? null);
  }, []);

  return {
    ...held,
    columns,
    role,
    isReadOnly,
    canFollow: report !== undefined,
    choose: (colId: string, chosen: ChosenRow | null) => calculate((cells) => withCell(cells, colId, chosen)),
    /** A line that no longer follows its report begins with what that has. */
    follow: (follows: boolean) => hold({ follows, cells: listOf(report) }),
    /** As it stands once all is worked out; nothing when the person has not waited for that. */
    async settled() {
      const isStillHere = noteScreen();
      const settled = await whileBusy('请稍候', () => inTurn(async () => latest.current));
      return isStillHere() ? settled : undefined;
    },
  };
}

export type Attribution = ReturnType<typeof useAttribution>;

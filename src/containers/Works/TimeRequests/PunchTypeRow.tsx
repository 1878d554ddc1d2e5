import type { ShiftPunch } from '@vorund/korvo-time-model/lib/records/shift';
import type { Id } from '@vorund/korvo-util';
import { useEffect, useRef } from 'react';
import type { Bound } from '../../../components/form/formTable';
import { PickerSelectRow } from '../../../components/form/PickerSelectRow';
import { useLatest } from '../../../components/useLatest';
import { isSameId } from '../../../helpers/idString';

/** A punch of a shift, which it names. */
export interface OfferedPunch extends ShiftPunch {
  /** "09:00 上班": a shift may have several punches of one kind. */
  name: string;
  shiftRecId?: Id;
}

interface Props extends Bound<OfferedPunch | undefined> {
  day: string;
  /** The punches of a day; nothing when they could not be read. */
  read(day: string): Promise<OfferedPunch[] | undefined>;
  choose(): Promise<OfferedPunch | undefined>;
}

/** Another day may have another shift. What was chosen stays where that one has it too, and comes back with its own. */
export function PunchTypeRow({ day, read, choose, value, onChange, fill, ...row }: Props) {
  const chosen = useRef(value);
  const latest = useLatest();

  useEffect(() => {
    if (value) chosen.current = value;
  }, [value]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another day raises the question
  useEffect(() => {
    const wanted = chosen.current;
    if (!wanted) return;
    fill(undefined);
    void latest(read(day), (punches) => fill(punches?.find(({ id }) => isSameId(id, wanted.id))));
  }, [day]);

  return <PickerSelectRow {...row} value={value} onPress={() => latest(choose(), onChange)} />;
}

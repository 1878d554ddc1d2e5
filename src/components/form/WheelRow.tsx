import { type ReactElement, Suspense, useState } from 'react';
import { PickerSelectRow, type PickerSelectRowProps } from './PickerSelectRow';

interface Props extends Omit<PickerSelectRowProps, 'onPress' | 'children'> {
  /** Draws the wheel from what every wheel is given. */
  children(wheel: { visible: true; onVisibleChange(visible: boolean): void; title?: string }): ReactElement;
}

/** A row whose value is chosen on a wheel, which is loaded when it first opens. */
export function WheelRow({ children: drawWheel, ...row }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerSelectRow {...row} onPress={() => setOpen(true)} />
      {isOpen && (
        <Suspense>{drawWheel({ visible: true, onVisibleChange: setOpen, title: row.title })}</Suspense>
      )}
    </>
  );
}

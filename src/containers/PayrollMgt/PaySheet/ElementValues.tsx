import type {
  ElementVariable,
  PaidAdvance,
  PayElement,
  PayRow,
} from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { ReadonlyFieldRow } from '../../../components/form/ReadonlyFieldRow';
import { Divider } from '../../../components/Spacers';
import { listOf } from '../../../helpers/records';
import { isAdvanced, isTyped, shownValue } from './payValues';

interface Props {
  element: PayElement;
  row: PayRow;
  advances: PaidAdvance[];
  readOnly: boolean;
  onOpen(column: ElementVariable): void;
}

/** An element with one employee's values. What can be typed leads to where it is. */
export function ElementValues({ element, row, advances, readOnly, onOpen }: Props) {
  const titled = (title = '', isPaid: boolean) => (isPaid ? `${title} (已发)` : title);
  // What the element comes to stands below what it is made of.
  const [amount, ...parts] = listOf(element.columns);
  return (
    <>
      <Divider />
      <HeadingRow title={titled(element.name, isAdvanced(advances, element))} />
      {[...parts, ...(amount ? [amount] : [])].map((column) => (
        <ReadonlyFieldRow
          key={column.name}
          title={titled(column.nameConcept, isAdvanced(advances, element, column))}
          value={shownValue(row, element, column)}
          besideArrows={!readOnly}
          onPress={readOnly || !isTyped(advances, element, column) ? undefined : () => onOpen(column)}
        />
      ))}
    </>
  );
}

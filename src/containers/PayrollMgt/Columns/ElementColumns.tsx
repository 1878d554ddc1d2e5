import { elementCanDelete, elementCanEditVar } from '@vorund/korvo-payroll-model/lib/elementRules';
import { PAY_ELEMENT } from '@vorund/korvo-payroll-model/lib/layout';
import type { Column } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { RemovableHeading } from '../../../components/form/RemovableHeading';
import { Divider } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { color } from '../../../components/theme';

interface Props {
  element: Column;
  readOnly: boolean;
  onRemove(element: Column): void;
  onOpen(column: Column): void;
  onAdd(): void;
}

/** The service works these out itself. */
const isFixed = ({ code, elementId }: Column) => code === 'ded_tax' || elementId === PAY_ELEMENT;

/** An element's columns, with what may be done with them. */
export function ElementColumns({ element, readOnly, onRemove, onOpen, onAdd }: Props) {
  const { title = '', children } = element;
  const isOwn = !readOnly && !isFixed(element) && element.tableName !== 'pay';
  return (
    <>
      <Divider />
      <RemovableHeading
        title={title}
        onRemove={isOwn && elementCanDelete(element) ? () => onRemove(element) : undefined}
      />
      {(children ?? []).map((column) => (
        <FormFieldRow
          key={column.key ?? column.title}
          title={column.title}
          titleWidth="auto"
          titleStyle={{ color: color.text }}
          value=""
          onPress={column.tableName === 'pay' ? undefined : () => onOpen(column)}
        />
      ))}
      {isOwn && elementCanEditVar(element) && <TextButton title={`增加${title}项目`} onPress={onAdd} />}
    </>
  );
}

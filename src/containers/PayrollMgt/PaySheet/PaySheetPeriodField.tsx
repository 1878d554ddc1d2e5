import { Platform } from 'react-native';
import type { FormTable } from '../../../components/form/formTable';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { RecordForm } from '../../../components/form/RecordForm';
import { SaveButton } from '../../../components/form/SaveButton';
import { useRecordForm } from '../../../components/form/useRecordForm';
import type { ScreenProps } from '../../../navigation/routes';
import { useFormLeave } from '../../../navigation/useFormLeave';
import { useHeader } from '../../../navigation/useHeader';
import { changeValue } from './changeSheet';
import { keptValue, kindOf, typedText, valueIn } from './payValues';
import { isOpen } from './periodActions';
import { useSheet } from './shownSheet';

/** Corrections may be negative, which not every keyboard with a point can type. */
const KEYBOARD = Platform.select({
  ios: 'numbers-and-punctuation',
  android: 'numeric',
  default: 'decimal-pad',
} as const);

/** Enters one value of one employee. */
export default function PaySheetPeriodField({ route }: ScreenProps<'PaySheetPeriodField'>) {
  const { itemField, itemElement, selectEmployee, paySheetPeriod } = route.params;
  const { paySheetPeriod: period = paySheetPeriod } = useSheet();
  const readOnly = !isOpen(period);
  const { placeholder, fault = '请输入数字' } = kindOf(itemField) ?? {};
  useHeader({ title: itemField.nameConcept ?? '' });

  // Large companies have several people of one name.
  const whose = [selectEmployee.pno, selectEmployee.name, itemElement.name].filter(Boolean).join('　');
  const table = (): FormTable<{ value: string }> => [
    <HeadingRow key="whose" title={whose} />,
    {
      row: 'text',
      field: 'value',
      title: itemField.nameConcept ?? '',
      placeholder,
      autoFocus: true,
      editable: !readOnly,
      textInputKeyboardType: itemField.datatypeName === 'dateTime' ? 'default' : KEYBOARD,
      check: (value) => (valueIn(itemField, value ?? '') === undefined ? fault : undefined),
    },
  ];
  const form = useRecordForm(
    { value: typedText(itemField, keptValue(selectEmployee, itemElement, itemField)) },
    table,
  );

  // What a frozen sheet takes no longer is nothing to ask about.
  const isToBeKept = form.isEdited && !readOnly;
  const { saveAndLeave } = useFormLeave(
    { ...form, isEdited: isToBeKept },
    ({ value }) =>
      // Without an edit nothing is sent: the value may have more decimals than are shown.
      !form.isEdited ||
      changeValue(paySheetPeriod.id, {
        employee: selectEmployee,
        element: itemElement,
        column: itemField,
        value: valueIn(itemField, value ?? '') ?? '',
      }),
  );

  return (
    <RecordForm form={form}>{!readOnly && <SaveButton title="保存" onPress={saveAndLeave} />}</RecordForm>
  );
}

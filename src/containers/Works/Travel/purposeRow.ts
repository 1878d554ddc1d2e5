import type { FieldRow } from '../../../components/form/formTable';
import { checkBy } from '../../../helpers/checkBy';
import { textValidator } from '../../../helpers/validators';

export interface PurposeField {
  purpose?: string | null;
}

/** What money is asked for. */
export const purposeRow = (title: string): FieldRow<PurposeField> => ({
  row: 'longText',
  field: 'purpose',
  title,
  required: true,
  check: checkBy(textValidator, { max: 16 }),
});

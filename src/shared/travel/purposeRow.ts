import type { FieldRow } from '../../components/form/formTable';

export interface PurposeField {
  purpose?: string | null;
}

const LONGEST = 16;

/** What money is asked for. */
export const purposeRow = (title: string): FieldRow<PurposeField> => ({
  row: 'longText',
  field: 'purpose',
  title,
  required: true,
  check: (purpose) => (purpose && purpose.length > LONGEST ? `不得超过${LONGEST}个字符` : undefined),
});

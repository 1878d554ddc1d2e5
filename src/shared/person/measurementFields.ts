import type { Physiology } from '@vorund/korvo-hr-model/lib/records/person';
import type { Field } from '../records/FieldRows';
import type { RecordEditor } from '../records/recordEditor';
import { hideNumber } from './masks';

const MEASURES = [
  { field: 'height', title: '身高', unit: 'cm' },
  { field: 'weight', title: '体重', unit: 'kg' },
  { field: 'waistCircumference', title: '腰围', unit: 'cm' },
  { field: 'chestCircumference', title: '胸围', unit: 'cm' },
] as const;

/** A person's measurements. */
export const measurementFields: Field<Physiology>[] = MEASURES.map(({ field, title, unit }) => ({
  title: `${title}\u00A0\u00A0(${unit})`,
  value: (record) => (record[field] ? `${record[field]}${unit}` : ''),
  mask: hideNumber,
}));

type Typed = Partial<Record<(typeof MEASURES)[number]['field'], string>> & Pick<Physiology, 'dateTo'>;

/** Takes them as they are typed. The chest of measurements that have ended stays as it was. */
export const measurementEditor: RecordEditor<Physiology, Typed> = {
  valuesOf: (record) => ({
    ...Object.fromEntries(MEASURES.map(({ field }) => [field, String(record[field] ?? '')])),
    dateTo: record.dateTo,
  }),
  table: ({ dateTo }) =>
    MEASURES.map(({ field, title, unit }) => ({
      row: 'text',
      field,
      title: `${title}(${unit})`,
      placeholder: '请录入',
      textInputKeyboardType: 'decimal-pad',
      editable: !(dateTo && field === 'chestCircumference'),
    })),
  recordOf: ({ dateTo, ...measures }) => measures,
};

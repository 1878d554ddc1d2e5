import type { EnoAssignment } from '@vorund/korvo-hr-model/lib/records/eno';
import type { EnoFacet } from '../../../shared/employment/enoFacets';
import type { Field } from '../../../shared/records/FieldRows';

const SHARE: Field<EnoAssignment> = {
  title: '分摊比例',
  value: ({ proportion }) => (proportion == null ? '' : `${Math.round(proportion * 100)}%`),
};
const UNIT: Field<EnoAssignment> = { title: '所属部门', value: 'orgName' };

export const fieldsOf = ({ word, shares }: EnoFacet): Field<EnoAssignment>[] => [
  ...(word === 'Pos' ? [UNIT] : []),
  ...(shares ? [SHARE] : []),
];

export const pastFieldsOf = (facet: EnoFacet): Field<EnoAssignment>[] => [
  ...fieldsOf(facet),
  { title: '启用日期', value: 'dateFrom', as: 'date' },
  { title: '停用日期', value: 'dateTo', as: 'date' },
];

/** A boss is told together with the boss's job. */
export const headingOf = ({ word, nameOf }: EnoFacet, row: EnoAssignment) =>
  word === 'ReportTo' ? `${nameOf(row) ?? ''}/\t${row.jobName ?? ''}` : (nameOf(row) ?? '');

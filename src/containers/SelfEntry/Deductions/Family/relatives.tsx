import type { Elder, Relative } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Choice } from '@vorund/korvo-util';
import { FormFieldRow } from '../../../../components/form/FormFieldRow';
import type { FormTable } from '../../../../components/form/formTable';
import { color } from '../../../../components/theme';
import { getDate } from '../../../../helpers/dates';
import { fromDictionaryOrNone } from '../../../../navigation/fromDictionary';
import type { Field } from '../../../../shared/records/FieldRows';
import type { HeldForm } from '../../Held/heldKind';
import { DeductionRow } from '../DeductionRow';
import type { DeductionRecords, Shown } from '../deductionRecords';
import { type Differences, identityFields, identityRows, withPapers } from './identity';

interface More<R> extends Differences {
  fields?: Field<R>[];
  rows?: FormTable<R>;
}

/** Somebody of whom the declaration needs to know who they are. */
const relative = <R extends Relative>({ fields = [], rows = [], ...differences }: More<R> = {}) => ({
  hasButtons: true,
  isMadeAnew: true,
  groupsOf: () => [{ fields: [...identityFields(differences.ownTitle), ...fields] }],
  editor: {
    valuesOf: withPapers<R>,
    recordOf: (values: R) => values,
    table: (values: R) => [...identityRows(values, differences), ...rows] as FormTable<R>,
  },
});

const relatives = <R extends Relative>(more?: More<R>) => ({
  ...relative(more),
  newest: 'last' as const,
  draw: ({ record, open }: Shown<R & Choice<'familyRelation'>>) => (
    <FormFieldRow
      title={record.name ?? ''}
      titleStyle={{ color: color.text }}
      value={record.familyRelationName ?? ''}
      onPress={open}
    />
  ),
});

export const spouse: HeldForm<Relative> = {
  ...relative({ ownTitle: '配偶姓名', nameTitle: '配偶姓名', wrongNumber: '请填写正确的身份证件号码' }),
  editRoute: 'SelfTaxZxfjkcEntryLinkmanEdit',
};

export const children: DeductionRecords<Relative> = {
  ...relatives({ nameTitle: '子女姓名' }),
  what: '子女',
  draw: ({ record, open }) => (
    <DeductionRow title={record.name ?? ''} detail={getDate(record.birthDate) ?? ''} onPress={open} />
  ),
  editRoute: 'SelfTaxZxfjkcEntryChildEdit',
  detailRoute: 'SelfTaxZxfjkcEntryChildDetail',
};

/** Whom the employee supports. */
export const elders: DeductionRecords<Elder> = {
  ...relatives<Elder>({
    fields: [{ title: '关系', value: 'familyRelationName' }],
    rows: [
      {
        row: 'named',
        field: 'familyRelation',
        title: '关系',
        pick: fromDictionaryOrNone('dic_family_relation', '选择关系'),
      },
    ],
  }),
  editRoute: 'SelfTaxZxfjkcEntryElderlyEdit',
  detailRoute: 'SelfTaxZxfjkcEntryElderlyDetail',
};

/** Who supports them too. */
export const supporters: DeductionRecords<Relative> = {
  ...relatives({ isAgeless: true }),
  editRoute: 'SelfTaxZxfjkcEntryShareSupporterEdit',
  detailRoute: 'SelfTaxZxfjkcEntryShareSupporterDetail',
};

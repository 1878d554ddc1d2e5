import type { ChildEducation } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Choice } from '@vorund/korvo-util';
import { HeadingRow } from '../../../../components/form/HeadingRow';
import { Divider } from '../../../../components/Spacers';
import { fromDictionary } from '../../../../navigation/fromDictionary';
import { pick } from '../../../../navigation/pick';
import type { Field } from '../../../../shared/records/FieldRows';
import type { FieldGroup } from '../../../../shared/records/RecordView';
import { DeductionRow } from '../DeductionRow';
import type { DeductionRecords } from '../deductionRecords';
import { correctedIn } from '../Family/childrenAmong';
import { identityFields, identityRows, withPapers } from '../Family/identity';
import { deductedMonths, lastDayAfter, monthOf, period, yearsAround } from '../periods';

const RELATIONS = [
  { label: '子', value: 2 },
  { label: '女', value: 1 },
];

const SHARES = [
  { label: '100%', value: 1 },
  { label: '50%', value: 0.5 },
];

const groupsOf = (child: Field<ChildEducation>[]): FieldGroup<ChildEducation>[] => [
  { heading: '子女信息', fields: child },
  {
    heading: '子女教育信息',
    fields: [
      { title: '教育阶段', value: 'eduStageName' },
      { title: '起始时间', value: ({ stageStartDate }) => monthOf(stageStartDate) },
      { title: '结束时间', value: ({ stageEndDate }) => monthOf(stageEndDate) },
      { title: '终止时间', value: 'eduEndDate', as: 'date' },
      { title: '就读国家(地区)', value: ({ eduRegion }) => eduRegion?.countryName },
      { title: '就读学校', value: 'schoolName' },
    ],
  },
  {
    heading: '扣除比例',
    fields: [
      {
        title: '本人扣除比例',
        value: ({ deductionRatio }) => deductionRatio && `${100 * deductionRatio}%`,
      },
      { title: '扣除月份', value: deductedMonths },
    ],
  },
];

const [name, ...document] = identityFields();

const DECLARED = groupsOf([
  name,
  { title: '与我的关系', value: ({ genderId }) => (Number(genderId) === 1 ? '女' : '子') },
  ...document,
]);

/** The company does not tell whether a child is a son or a daughter. */
export const filedChildEducation = groupsOf([name, ...document]);

/** The country of study is a choice like any other in the form. */
type Values = ChildEducation & Choice<'country'>;

/** A child at one stage of its education. */
export const childEducation: DeductionRecords<ChildEducation, Values> = {
  editRoute: 'SelfTaxZxfjkcEntryChildEducationEdit',
  detailRoute: 'SelfTaxZxfjkcEntryChildEducationDetail',
  hasButtons: true,
  isMadeAnew: true,
  what: '子女教育支出',
  newest: 'last',
  settle: (before, after) => correctedIn(after, before, after),
  draw: ({ record, open }) => (
    <DeductionRow
      title={record.name ?? ''}
      detail={`${record.eduStageName ?? ''}　${period(record.stageStartDate, record.stageEndDate, '至')}`}
      onPress={open}
    />
  ),
  groupsOf: () => DECLARED,
  editor: {
    valuesOf: (record) => ({
      ...withPapers(record),
      ...record.eduRegion,
      deductionRatio: record.deductionRatio ?? 1,
    }),
    recordOf: ({ countryId, countryName, ...values }) => ({
      ...values,
      eduRegionId: countryId,
      eduRegion: { countryId, countryName },
    }),
    table(values) {
      const { stageStartDate: start, stageEndDate: end } = values;
      const [name, ...document] = identityRows(values, { nameTitle: '子女姓名' });
      return [
        <HeadingRow key="child" title="子女信息" />,
        name,
        {
          row: 'option',
          field: 'genderId',
          title: '与我的关系',
          required: '请选择与我的关系',
          options: RELATIONS,
        },
        ...document,
        <Divider key="above education" />,
        <HeadingRow key="education" title="子女教育信息" />,
        {
          row: 'named',
          field: 'eduStage',
          title: '教育阶段',
          required: '请选择教育阶段',
          pick: fromDictionary('dic_edu_stage', '选择教育阶段'),
        },
        {
          row: 'date',
          field: 'stageStartDate',
          title: '起始时间',
          required: '请选择起始时间',
          ...yearsAround(),
          changes: (stageStartDate) => ({ stageStartDate, stageEndDate: null, eduEndDate: null }),
        },
        {
          ...lastDayAfter(start, '起始时间', '结束时间'),
          field: 'stageEndDate',
          title: '结束时间',
          required: '请选择结束时间',
          changes: (stageEndDate) => ({ stageEndDate, eduEndDate: null }),
        },
        {
          row: 'date',
          field: 'eduEndDate',
          title: '终止时间',
          minDate: start ?? undefined,
          maxDate: end ?? undefined,
          disabled: !start || !end,
          disabledText: '请首先选择起始时间与结束时间',
        },
        {
          row: 'named',
          field: 'country',
          title: '就读国家(地区)',
          required: '请选择就读国家(地区)',
          pick: (value) => pick('CountrySelectModal', { value }),
        },
        { row: 'text', field: 'schoolName', title: '就读学校', required: '请填写就读学校' },
        <Divider key="above share" />,
        <HeadingRow key="share" title="扣除比例" />,
        { row: 'option', field: 'deductionRatio', title: '本人扣除比例', required: true, options: SHARES },
      ];
    },
  },
};

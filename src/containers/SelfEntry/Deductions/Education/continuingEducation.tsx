import type { DiplomaEducation, QualiEducation } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Choice } from '@vorund/korvo-util';
import { getDate } from '../../../../helpers/dates';
import { fromDictionary } from '../../../../navigation/fromDictionary';
import type { DeductionRecords } from '../deductionRecords';
import { lastDayAfter, period, yearsAround } from '../periods';
import { EducationCard } from './EducationCard';

/** Towards a diploma or a degree. */
export const diplomaEducation: DeductionRecords<DiplomaEducation> = {
  editRoute: 'SelfTaxZxfjkcEntryDiplomaEducationEdit',
  hasButtons: true,
  isMadeAnew: true,
  newest: 'last',
  draw: ({ record, open, remove }) => (
    <EducationCard
      title={record.eduStageName}
      lines={[period(record.eduStartMonth, record.eduEndMonth, '至')]}
      {...{ open, remove }}
    />
  ),
  editor: {
    valuesOf: (record) => record,
    recordOf: (values) => values,
    table: ({ eduStartMonth }) => [
      {
        row: 'date',
        field: 'eduStartMonth',
        title: '开始时间',
        required: '请选择开始时间',
        ...yearsAround(),
        changes: (eduStartMonth) => ({ eduStartMonth, eduEndMonth: null }),
      },
      {
        ...lastDayAfter(eduStartMonth, '起始时间', '结束时间'),
        field: 'eduEndMonth',
        title: '结束时间',
        required: '请选择结束时间',
      },
      {
        row: 'named',
        field: 'eduStage',
        title: '教育阶段',
        required: '请选择教育阶段',
        pick: fromDictionary('dic_edu_stage', '选择教育阶段'),
      },
    ],
  },
};

const QUALIFICATIONS = [
  '专业技术人员职业资格准入类',
  '专业技术人员职业资格水平评价类',
  '技能人员职业资格准入类',
  '技能人员职业资格水平评价类',
];

const qualificationName = (type: unknown) => QUALIFICATIONS[Number(type) - 1];

/** The type is a choice like any other in the form. */
type Values = QualiEducation & Choice<'qualification'>;

/** For a professional qualification. */
export const qualiEducation: DeductionRecords<QualiEducation, Values> = {
  editRoute: 'SelfTaxZxfjkcEntryQualiEducationEdit',
  hasButtons: true,
  isMadeAnew: true,
  newest: 'last',
  draw: ({ record, open, remove }) => (
    <EducationCard
      title={record.certificateName}
      lines={[
        qualificationName(record.qualificationType) ?? '',
        `证书编号: ${record.certificateNo ?? ''}`,
        `发证日期: ${getDate(record.issueDate, 'YYYY年MM月DD日') ?? ''}`,
        `发证机关: ${record.issueOrgName ?? ''}`,
      ]}
      {...{ open, remove }}
    />
  ),
  editor: {
    valuesOf: (record) => ({
      ...record,
      qualificationId: record.qualificationType,
      qualificationName: qualificationName(record.qualificationType),
    }),
    recordOf: ({ qualificationId, qualificationName, ...values }) => ({
      ...values,
      qualificationType: Number(qualificationId),
    }),
    table: () => [
      {
        row: 'named',
        field: 'qualification',
        title: '继续教育类型',
        required: '请选择继续教育类型',
        pick: fromDictionary('dic_qualification_type', '选择继续教育类型'),
      },
      {
        row: 'date',
        field: 'issueDate',
        title: '发证(批准)日期',
        required: '请选择发证(批准)日期',
        ...yearsAround(),
      },
      {
        row: 'named',
        field: 'certificate',
        title: '证书名称',
        required: '请填写证书名称',
        pick: fromDictionary('dic_certificate', '证书名称'),
      },
      { row: 'text', field: 'certificateNo', title: '证书编号', required: '请填写证书编号' },
      { row: 'text', field: 'issueOrgName', title: '发证机关', required: '请填写发证机关' },
    ],
  },
};

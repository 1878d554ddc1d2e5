import type { PersonBasic } from '@vorund/korvo-hr-model/lib/records/person';
import type { Field } from '../records/FieldRows';
import type { FieldGroup } from '../records/RecordView';
import { periodOf } from '../records/versions';
import { isIdentityCard } from './identityDocument';
import { hideIdentityCard, hideName } from './masks';
import { PersonPhoto } from './PersonPhoto';
import { statusFields } from './statusFields';

/** Name, documents and standing of a person. */
export const basicFields: FieldGroup<PersonBasic>[] = [
  {
    fields: [
      { title: '姓名', value: 'name' },
      {
        title: '照片',
        value: ({ avatarFilePath, genderId }) => <PersonPhoto path={avatarFilePath} genderId={genderId} />,
      },
    ],
  },
  {
    fields: [
      { title: '性别', value: 'genderName' },
      { title: '证件类型', value: 'idTypeName' },
      { title: '证件号码', value: 'idno', mask: hideIdentityCard },
      { title: '国家地区', value: 'countryRegionName' },
    ],
  },
  {
    fields: [
      { title: '别名', value: 'nickname', mask: 'all' },
      { title: '曾用名', value: 'nameUsed', mask: hideName },
      { title: '婚姻状态', value: 'maritalStatusName' },
    ],
  },
  {
    fields: [
      { title: '技术职称', value: 'profTitleName' },
      { title: '政治面貌', value: 'politicsStatusName', mask: 'all' },
      { title: '入党时间', value: 'partyDate', as: 'date', mask: 'all' },
      { title: '头衔', value: 'title' },
      { title: '参加工作日期', value: 'firstEmpDate', as: 'date', mask: 'all' },
    ],
  },
  {
    fields: [
      { title: '中文名称', value: 'nameCn' },
      { title: '境外人员', value: 'nonMainlandResident', as: 'flag' },
      { title: '农村户籍', value: 'isRuralDomicile', as: 'flag' },
    ],
  },
  ...statusFields(),
  { fields: [{ title: '基本信息开始日期', value: 'dateFrom', as: 'date' }] },
];

/** The same of a version that is no longer in force, which hides less. */
export const pastBasicFields: Field<PersonBasic>[] = [
  { title: '姓名', value: 'name' },
  { title: '性别', value: 'genderName' },
  { title: '证件类型', value: 'idTypeName' },
  {
    title: '证件号码',
    value: ({ idTypeId, idno }) => (isIdentityCard(idTypeId) ? idno : undefined),
    mask: 'idno',
  },
  { title: '国家地区', value: 'countryRegionName' },
  { title: '别名', value: 'nickname' },
  { title: '曾用名', value: 'nameUsed' },
  { title: '婚姻状态', value: 'maritalStatusName' },
  { title: '技术职称', value: 'profTitleName' },
  { title: '政治面貌', value: 'politicsStatusName', mask: 'all' },
  { title: '入党时间', value: 'partyDate', as: 'date', mask: 'all' },
  { title: '头衔', value: 'title' },
  { title: '参加工作日期', value: 'firstEmpDate', as: 'date', mask: 'all' },
  { title: '中文名称', value: 'nameCn' },
  { title: '境外人员', value: 'nonMainlandResident', as: 'flag' },
  { title: '农村户籍', value: 'isRuralDomicile', as: 'flag' },
  { title: '是否残疾', value: 'isDisable', as: 'flag' },
  { title: '残疾等级', value: 'disabilityName' },
  { title: '残疾证号', value: 'disabledIdno' },
  { title: '是否烈属', value: 'isMartyrDependent', as: 'flag' },
  { title: '烈属证号', value: 'martyrDependentIdno' },
  { title: '退伍军人', value: 'isVeteran', as: 'flag' },
  { title: '退役日期', value: 'militaryRetireDate', as: 'date' },
  { title: '基本信息起止日期', value: (basic) => periodOf(basic) },
];

import type { Linkman } from '@vorund/korvo-hr-model/lib/records/person';
import { membersOf } from '../../components/form/choices';
import { DAY_OF_BIRTH } from '../../components/form/DateSelectRow';
import { flagOf } from '../../components/form/flags';
import { Divider } from '../../components/Spacers';
import { checkBy } from '../../helpers/checkBy';
import { emailValidator, idnoValidator, mobileValidator, phoneValidator } from '../../helpers/validators';
import { fromDictionary, fromDictionaryOrNone } from '../../navigation/fromDictionary';
import type { Field } from '../records/FieldRows';
import type { FieldGroup } from '../records/RecordView';
import type { RecordEditor } from '../records/recordEditor';
import { chooseIdType, IDENTITY_CARD, inCapitals } from './identityDocument';
import { hideName } from './masks';

/** Whom to call when something happens to a person, in short. */
export const linkmanFields: Field<Linkman>[] = [
  { title: '姓名', value: 'name', mask: hideName },
  { title: '电话', value: 'mobile', mask: 'mobile' },
  { title: '关系', value: 'socialRelationName', mask: 'all' },
  { title: '是否主联系人', value: 'isPrimary', as: 'flag' },
];

export const linkmanGroups: FieldGroup<Linkman>[] = [
  {
    fields: [
      { title: '姓名', value: 'name' },
      { title: '性别', value: 'genderName' },
      { title: '出生日期', value: 'birthDate', as: 'date' },
    ],
  },
  {
    fields: [
      { title: '证件类型', value: 'idTypeName' },
      { title: '证件号码', value: 'idno' },
    ],
  },
  {
    fields: [
      { title: '手机号', value: 'mobile' },
      { title: '邮箱', value: 'email' },
      { title: '固定电话', value: 'phone' },
      { title: '微信号', value: 'weChat' },
      { title: '支付宝', value: 'alipay' },
    ],
  },
  {
    fields: [
      { title: '是否主联系人', value: 'isPrimary', as: 'flag' },
      { title: '关系', value: 'socialRelationName' },
    ],
  },
];

export const linkmanEditor: RecordEditor<Linkman> = {
  valuesOf: (linkman) => ({
    ...linkman,
    isPrimary: flagOf(linkman.isPrimary),
    ...(!linkman.idTypeId && membersOf('idType', IDENTITY_CARD)),
  }),
  table: (values) => [
    { row: 'text', field: 'name', title: '姓名', required: '请填写姓名' },
    {
      row: 'named',
      field: 'gender',
      title: '性别',
      required: '必须选择性别',
      pick: fromDictionary('dic_gender', '选择性别'),
    },
    {
      row: 'date',
      field: 'birthDate',
      title: '出生日期',
      required: '请必选择出生日期',
      ...DAY_OF_BIRTH,
    },
    <Divider key="document" />,
    {
      row: 'named',
      field: 'idType',
      title: '证件类型',
      required: '务必输入居民身份证',
      pick: fromDictionary('dic_id_type', '选择证件类型'),
      changes: (chosen) => chooseIdType(chosen, values),
    },
    {
      row: 'text',
      field: 'idno',
      title: '证件号码',
      ...inCapitals,
      required: true,
      check: checkBy(idnoValidator, {}, { idTypeId: values.idTypeId, genderId: values.genderId }),
    },
    <Divider key="contact" />,
    {
      row: 'text',
      field: 'mobile',
      title: '手机号',
      textInputKeyboardType: 'number-pad',
      check: checkBy(mobileValidator),
    },
    {
      row: 'text',
      field: 'email',
      title: '邮箱',
      check: (email) => checkBy(emailValidator)(email) && '您输入的邮箱格式不正确',
    },
    { row: 'text', field: 'phone', title: '固定电话', check: checkBy(phoneValidator) },
    { row: 'text', field: 'weChat', title: '微信号' },
    { row: 'text', field: 'alipay', title: '支付宝' },
    <Divider key="relation" />,
    { row: 'flag', field: 'isPrimary', title: '是否主联系人' },
    {
      row: 'named',
      field: 'socialRelation',
      title: '关系',
      pick: fromDictionaryOrNone('dic_social_relation', '选择关系'),
    },
  ],
  recordOf: (linkman) => linkman,
};

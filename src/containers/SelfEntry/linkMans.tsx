import type { Linkman } from '@vorund/korvo-hr-model/lib/records/person';
import { DAY_OF_BIRTH } from '../../components/form/DateSelectRow';
import { Divider } from '../../components/Spacers';
import { checkBy } from '../../helpers/checkBy';
import { emailValidator, idnoValidator, mobileValidator, phoneValidator } from '../../helpers/validators';
import { fromDictionary } from '../../navigation/fromDictionary';
import { heldRecords } from './heldRecords';

export const linkMans = heldRecords<Linkman>({
  editRoute: 'SelfPersonLinkMansEntryEdit',
  what: '联系人',
  initial: { idTypeId: 1, idTypeName: '居民身份证', isPrimary: 0 },
  rows: ({ name, mobile, socialRelationName, isPrimary }) => [
    ['姓名', name],
    ['电话', mobile],
    ['关系', socialRelationName],
    ['是否是主联系人', isPrimary === 1 ? '是' : '否'],
  ],
  table: ({ idTypeId, genderId }) => [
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
    },
    {
      row: 'text',
      field: 'idno',
      title: '证件号码',
      required: true,
      check: checkBy(idnoValidator, {}, { idTypeId, genderId }),
    },
    <Divider key="contact" />,
    {
      row: 'text',
      field: 'mobile',
      title: '手机号',
      textInputKeyboardType: 'number-pad',
      check: checkBy(mobileValidator),
    },
    { row: 'text', field: 'email', title: '邮箱', check: checkBy(emailValidator) },
    { row: 'text', field: 'phone', title: '固定电话', check: checkBy(phoneValidator) },
    { row: 'text', field: 'weChat', title: '微信号' },
    { row: 'text', field: 'alipay', title: '支付宝' },
    <Divider key="relation" />,
    { row: 'flag', field: 'isPrimary', title: '是否主联系人' },
    {
      row: 'named',
      field: 'socialRelation',
      title: '关系',
      pick: fromDictionary('dic_social_relation', '选择关系'),
    },
  ],
});

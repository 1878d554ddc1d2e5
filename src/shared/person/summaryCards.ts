import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import { isOn } from '../../components/form/flags';
import { listOf } from '../../helpers/records';
import type { Field } from '../records/FieldRows';
import { hideIdentityCard, hideName, hideNumber } from './masks';

type Line = Field<PersonSummary> & { isPrimary?: boolean };

export interface Card {
  title: string;
  view:
    | 'PersonBasic'
    | 'PersonalIdentity'
    | 'PersonalAddress'
    | 'PersonEdu'
    | 'PersonalLinkman'
    | 'PersonalPhysiology'
    | 'PersonalBankAccount'
    | 'PersonalPicture';
  lines: Line[] | ((summary: PersonSummary, isOwn: boolean) => Line[]);
}

const PICTURES = ['身份证件', '学历证书', '资格证书', '离职证明', '入职体检报', '其它'];

/** What a person's records are, in short. */
export const SUMMARY_CARDS: Card[] = [
  {
    title: '基本信息',
    view: 'PersonBasic',
    lines: [
      { title: '姓名', value: ({ basic }) => basic?.name },
      { title: '性别', value: ({ basic }) => basic?.genderName },
      { title: '证件类型', value: ({ basic }) => basic?.idTypeName },
      {
        title: '证件号码',
        value: ({ basic }) => basic?.idno,
        mask: (idno, { basic }) => hideIdentityCard(idno, basic ?? {}),
      },
    ],
  },
  {
    title: '出生信息',
    view: 'PersonalIdentity',
    lines: [
      { title: '出生日期', value: ({ birth }) => birth?.birthDate, as: 'date', mask: 'birthdate' },
      { title: '出生省份', value: ({ birth }) => birth?.birthRegion?.provinceName },
      { title: '民族', value: ({ birth }) => birth?.nationName },
    ],
  },
  {
    title: '联系信息',
    view: 'PersonalAddress',
    lines: [
      { title: '手机', value: ({ address }) => address?.mobile, mask: 'mobile' },
      { title: '邮箱', value: ({ address }) => address?.email, mask: 'email' },
    ],
  },
  {
    title: '学历教育',
    view: 'PersonEdu',
    lines: [
      { title: '学历', value: ({ edus }) => listOf(edus)[0]?.eduName },
      { title: '学位', value: ({ edus }) => listOf(edus)[0]?.degreeName },
    ],
  },
  {
    title: '联系人',
    view: 'PersonalLinkman',
    lines: ({ linkMans }, isOwn) =>
      listOf(linkMans).map(({ name, mobile, isPrimary }) => ({
        title: (isOwn ? hideName(name) : name) ?? '',
        isPrimary: isOn(isPrimary),
        value: () => mobile,
        mask: 'mobile',
      })),
  },
  {
    title: '生理信息',
    view: 'PersonalPhysiology',
    lines: [
      { title: '血型', value: ({ birth }) => birth?.bloodTypeName, mask: 'all' },
      {
        title: '身高',
        value: ({ physiology }) => (physiology?.height ? `${physiology.height}cm` : ''),
        mask: hideNumber,
      },
    ],
  },
  {
    title: '银行账号',
    view: 'PersonalBankAccount',
    lines: ({ bankAccounts }) =>
      listOf(bankAccounts).map(({ bankTypeName, account, isPrimary }) => ({
        title: bankTypeName ?? '',
        isPrimary: isOn(isPrimary),
        value: () => account,
        mask: 'bank',
      })),
  },
  { title: '复印件', view: 'PersonalPicture', lines: PICTURES.map((title) => ({ title, value: () => '' })) },
];

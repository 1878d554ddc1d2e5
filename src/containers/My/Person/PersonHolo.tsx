import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonAddress, PersonBasic, PersonIdentity } from '@vorund/korvo-hr-model/lib/records/person';
import type { ReactElement } from 'react';
import { offer } from '../../../components/ask';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { HeadingRow } from '../../../components/form/HeadingRow';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider } from '../../../components/Spacers';
import { TextButton } from '../../../components/TextButton';
import { readList, readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { openEntry } from '../../../shared/menu/openEntry';
import { type Field, FieldRows } from '../../../shared/records/FieldRows';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { currentOf, latestOf } from '../../../shared/records/versions';

const BASIC: Field<PersonBasic>[] = [
  { title: '姓名', value: 'name' },
  { title: '性别', value: 'genderName' },
  { title: '证件类型', value: 'idTypeName' },
  { title: '证件号码', value: 'idno' },
];
const BIRTH: Field<PersonIdentity>[] = [
  { title: '出生日期', value: 'birthDate', as: 'date' },
  { title: '出生省份', value: ({ birthRegion }) => birthRegion?.provinceName },
  { title: '民族', value: 'nationName' },
];
const CONTACT: Field<PersonAddress>[] = [
  { title: '手机', value: 'mobile' },
  { title: '邮箱', value: 'email' },
];
/** Pay sheets and work groups are given out at a desk. */
const WORK = [
  { title: '部门', route: 'EnoOrg' },
  { title: '职位', route: 'EnoJob' },
  { title: '职级', route: 'EnoSalaryRatified' },
  { title: '岗位', route: 'EnoPos' },
  { title: '薪酬表' },
  { title: '考勤组' },
] as const;

const section = (title: string, control?: ReactElement) => (
  <>
    <Divider />
    <HeadingRow title={title}>{control}</HeadingRow>
  </>
);

/** Everything about one person on one page, for who keeps the records. */
export default function PersonHolo({ navigation, route }: ScreenProps<'PersonHolo'>) {
  const { person } = route.params;
  const one = { pid: person?.pid };
  useHeader({ title: person?.fullname });

  async function load() {
    const [basics, identity, addresses, accounts] = await Promise.all([
      readList(hr.personBasicList(one)),
      readRecordSoFar(hr.personIdentityInfor(one)),
      readList(hr.personAddressList(one)),
      readList(hr.personBankAcountList(one)),
    ]);
    return basics && identity && addresses && accounts && { basics, identity, addresses, accounts };
  }

  return (
    <RecordPage load={load}>
      {({ basics, identity, addresses, accounts }) => {
        const personBasic = latestOf(basics);
        const personAddress = latestOf(addresses);
        const offerBasic = () =>
          offer(
            {
              text: '编辑',
              does: () => navigation.navigate('PersonBasicEdit', { person, personBasic, actionType: 'edit' }),
            },
            { text: '详情', does: () => navigation.navigate('PersonBasic', { person }) },
          );
        const offerContact = () =>
          offer(
            {
              text: '编辑',
              does: () => navigation.navigate('PersonalAddressEdit', { person, personAddress }),
            },
            { text: '详情', does: () => navigation.navigate('PersonalAddress', { person }) },
          );
        const editBirth = () =>
          navigation.navigate('PersonalIdentityEdit', { person, personIdentityInfor: identity });
        return (
          <>
            {section('基本信息', <MoreButton isInRow onPress={offerBasic} />)}
            <FieldRows record={currentOf(basics) ?? {}} fields={BASIC} />
            {section('出生信息', <TextButton title="编辑" onPress={editBirth} />)}
            <FieldRows record={identity} fields={BIRTH} />
            {section('联系信息', <MoreButton isInRow onPress={offerContact} />)}
            <FieldRows record={currentOf(addresses) ?? {}} fields={CONTACT} />
            {section('银行账号')}
            {accounts.map(({ id, bankTypeName, account }) => (
              <FormFieldRow key={id} title={bankTypeName ?? ''} value={account} />
            ))}
            {section('工作信息')}
            {WORK.map((entry) => (
              <MenuRow
                key={entry.title}
                title={entry.title}
                onPress={() => openEntry({ ...entry, params: { person, eno: { id: person?.primaryEnoId } } })}
              />
            ))}
          </>
        );
      }}
    </RecordPage>
  );
}

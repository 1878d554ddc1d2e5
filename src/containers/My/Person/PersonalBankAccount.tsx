import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonBankAccount } from '@vorund/korvo-hr-model/lib/records/person';
import { askToDelete } from '../../../components/ask';
import { isOn } from '../../../components/form/BoolItem';
import { showHint } from '../../../components/toast';
import { idString } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import type { Field } from '../../../shared/records/FieldRows';
import { PastRecords } from '../../../shared/records/PastRecords';
import { RecordCard } from '../../../shared/records/RecordCard';
import { AddButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import type { RecordChanges } from '../../../shared/records/useRecordChanges';
import { isInForce } from '../../../shared/records/versions';

const FIELDS: Field<PersonBankAccount>[] = [
  { title: '账号', value: 'account', mask: 'bank' },
  { title: '户名', value: 'name' },
  { title: '银行行别', value: 'bankTypeName' },
  { title: '银行名称', value: 'bankName' },
  { title: '银行省份', value: 'provinceRegionName' },
  { title: '备注', value: 'comment' },
  { title: '启用日期', value: 'dateFrom', as: 'date' },
];
const PAST_FIELDS: typeof FIELDS = [...FIELDS, { title: '停用日期', value: 'dateTo', as: 'date' }];

/** Where a person's money goes. */
export default function PersonalBankAccount({ navigation, route }: ScreenProps<'PersonalBankAccount'>) {
  const { person, context } = route.params;

  const deletion = ({ account, id }: PersonBankAccount, { change }: RecordChanges) => ({
    text: '删除',
    isDanger: true,
    does: () =>
      askToDelete(account, () => void change('正在删除', hr.personBankAcountDelete({ bankAccountId: id }))),
  });

  function actionsOf(account: PersonBankAccount, changes: RecordChanges) {
    const { changed, change } = changes;
    const { id, pid, isPrimary } = account;
    return [
      {
        text: '编辑',
        does: () =>
          navigation.navigate('PersonalBankAccountEdit', { person, BankInfo: account, onDone: changed }),
      },
      ...(isOn(isPrimary)
        ? []
        : [
            {
              text: '置为主账号',
              does: () => void change('正在置为主账户', hr.personBankAcountPrimarySet({ id, pid })),
            },
          ]),
      { text: '停用', does: () => void change('正在停用', hr.personBankAcountInactiveSet({ id, pid })) },
      deletion(account, changes),
    ];
  }

  /** A person has one account of a kind at a time. */
  function activate(
    { id, pid, bankTypeId }: PersonBankAccount,
    active: PersonBankAccount[],
    { change }: RecordChanges,
  ) {
    if (active.some((account) => idString(account.bankTypeId) === idString(bankTypeId))) {
      showHint('已存在相同银行账户');
      navigation.goBack();
    } else void change('正在启用', hr.personBankAcountActiveSet({ id, pid }));
  }

  const add = (personBankAcountList: PersonBankAccount[], { changed }: RecordChanges) =>
    navigation.navigate('PersonalBankAccountAdd', { person, personBankAcountList, onDone: changed });

  return (
    <RecordPage
      load={() => readList(hr.personBankAcountList({ pid: person?.pid, context }))}
      control={(records, changes) => <AddButton onPress={() => add(records, changes)} />}
      onAdd={(changes) => add([], changes)}
    >
      {(accounts, changes) => {
        const active = accounts.filter(isInForce);
        return (
          <>
            {active.map((account) => (
              <RecordCard
                key={account.id}
                record={account}
                isPrimary={isOn(account.isPrimary)}
                fields={FIELDS}
                actions={actionsOf(account, changes)}
              />
            ))}
            <PastRecords
              title="停用的"
              records={accounts}
              fields={PAST_FIELDS}
              actionsOf={(account) => [
                { text: '启用', does: () => activate(account, active, changes) },
                deletion(account, changes),
              ]}
            />
          </>
        );
      }}
    </RecordPage>
  );
}

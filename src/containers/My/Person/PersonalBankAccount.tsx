import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonBankAccount } from '@vorund/korvo-hr-model/lib/records/person';
import type { EffectAction } from '@vorund/korvo-util';
import { askToDelete } from '../../../components/ask';
import { isOn } from '../../../components/form/flags';
import type { Offer } from '../../../components/frame/Offers';
import { showHint } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { accountFields, pastAccountFields } from '../../../shared/person/accountFields';
import { PastRecords } from '../../../shared/records/PastRecords';
import { RecordCard } from '../../../shared/records/RecordCard';
import { AddButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { isInUse } from '../../../shared/records/versions';

/** Where a person's money goes. */
export default function PersonalBankAccount({ navigation, route }: ScreenProps<'PersonalBankAccount'>) {
  const { person, context } = route.params;

  function actionsOf(account: PersonBankAccount, active: PersonBankAccount[]): Offer[] {
    const { id, pid, bankTypeId, isPrimary } = account;
    const act = (busy: string, action: EffectAction) => () => void perform({ busy, action });
    const deletion = act('正在删除', hr.personBankAcountDelete({ bankAccountId: id }));
    const remove = { text: '删除', isDanger: true, does: () => askToDelete(account.account, deletion) };
    if (isInUse(account)) {
      const makePrimary = act('正在置为主账户', hr.personBankAcountPrimarySet({ id, pid }));
      return [
        {
          text: '编辑',
          does: () => navigation.navigate('PersonalBankAccountEdit', { person, BankInfo: account }),
        },
        ...(isOn(isPrimary) ? [] : [{ text: '置为主账号', does: makePrimary }]),
        { text: '停用', does: act('正在停用', hr.personBankAcountInactiveSet({ id, pid })) },
        remove,
      ];
    }
    const refuse = () => {
      showHint('已存在相同银行账户');
      navigation.goBack();
    };
    // A person has one account with a bank at a time.
    const isTaken = active.some((one) => isSameId(one.bankTypeId, bankTypeId));
    const activate = act('正在启用', hr.personBankAcountActiveSet({ id, pid }));
    return [{ text: '启用', does: isTaken ? refuse : activate }, remove];
  }

  const add = (personBankAcountList: PersonBankAccount[]) =>
    navigation.navigate('PersonalBankAccountAdd', { person, personBankAcountList });

  return (
    <RecordPage
      load={() => readList(hr.personBankAcountList({ pid: person?.pid, context }))}
      control={(records) => <AddButton what="银行账户" onPress={() => add(records)} />}
      onAdd={() => add([])}
    >
      {(accounts) => {
        const active = accounts.filter(isInUse);
        return (
          <>
            {active.map((account) => (
              <RecordCard
                key={account.id}
                record={account}
                isPrimary={isOn(account.isPrimary)}
                fields={accountFields}
                actions={actionsOf(account, active)}
              />
            ))}
            <PastRecords
              title="停用的"
              records={accounts}
              fields={pastAccountFields}
              actionsOf={(account) => actionsOf(account, active)}
            />
          </>
        );
      }}
    </RecordPage>
  );
}

import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EffectAction } from '@vorund/korvo-util';
import { ScrollView } from 'react-native';
import { askToDelete, offer } from '../../../components/ask';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { accountFields } from '../../../shared/person/accountFields';
import { FieldRows } from '../../../shared/records/FieldRows';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { isInUse } from '../../../shared/records/versions';

/** Where a person's money goes, and whether it still does. */
export default function PersonalBankAccountDetail({
  navigation,
  route,
}: ScreenProps<'PersonalBankAccountDetail'>) {
  const { person, bank } = route.params;
  const send = useSendAndLeave();
  const isActive = isInUse(bank);

  const act = (busy: string, action: EffectAction) => () => void send({ busy, action });
  const of = { id: bank.id, pid: person?.pid };
  const offerActions = () =>
    offer(
      {
        text: '编辑',
        does: () => navigation.navigate('PersonalBankAccountEdit', { person, BankInfo: bank }),
      },
      isActive
        ? { text: '停用', does: act('正在停用', hr.personBankAcountInactiveSet(of)) }
        : { text: '启用', does: act('正在启用', hr.personBankAcountActiveSet(of)) },
      {
        text: '删除',
        isDanger: true,
        does: () =>
          askToDelete(bank.account, act('正在删除', hr.personBankAcountDelete({ bankAccountId: bank.id }))),
      },
    );
  useHeader({ title: bank.name, right: <MoreButton onPress={offerActions} /> });

  return (
    <ScrollView>
      <Divider />
      <FieldRows record={bank} fields={accountFields} />
      <FormFieldRow title={isActive ? '已激活' : '已停用'} />
      <ListFooter />
    </ScrollView>
  );
}

import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { ScreenProps } from '../../../navigation/routes';
import { accountEditorWith } from '../../../shared/person/accountFields';
import { useBankChoice } from '../../../shared/person/useBankChoice';
import { fromList } from '../findAgain';
import { RecordEditPage } from '../RecordEditPage';

/** Adds or corrects where a person's money goes. */
export default function PersonalBankAccountEdit({
  route: { params },
}: ScreenProps<'PersonalBankAccountEdit' | 'PersonalBankAccountAdd'>) {
  const pid = params.person?.pid;
  const known = 'BankInfo' in params ? params.BankInfo : undefined;
  return (
    <RecordEditPage
      editor={accountEditorWith(useBankChoice())}
      record={known}
      read={fromList(hr.personBankAcountList({ pid }), known)}
      button="提交"
      isQuiet
      busy="请稍候"
      keep={({ bankTypeName, ...account }) =>
        known
          ? hr.personBankAcountUpdate({
              bankAccount: { id: known.id, pid, ...account, dateFrom: known.dateFrom },
            })
          : hr.personBankAcountAdd({
              pid,
              bankAccount: { pid, ...account, dateFrom: new Date().toISOString() },
            })
      }
    />
  );
}

import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Linkman, PersonBankAccount } from '@vorund/korvo-hr-model/lib/records/person';
import { readRecord } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import type { ScreenProps } from '../../../navigation/routes';
import { SUMMARY_CARDS } from '../../../shared/person/summaryCards';
import { RecordPage } from '../../../shared/records/RecordPage';
import { SummaryCard } from '../../../shared/records/SummaryCard';
import { useIsOwn } from '../../../shared/records/useIsOwn';
import { isInUse } from '../../../shared/records/versions';
import { primaryFirst } from './primaryFirst';

/** Those in force, and the one that counts most before the others. */
const currentFirst = <R extends Linkman | PersonBankAccount>(records?: R[] | null) =>
  primaryFirst(listOf(records).filter(isInUse));

/** All that the company keeps about a person, in short. */
export default function PersonalInfor({ navigation, route }: ScreenProps<'PersonalInfor'>) {
  const { person, context } = route.params;
  const isOwn = useIsOwn();

  async function load() {
    const asked = { pid: person?.pid, context };
    const [summary, personAttribute] = await Promise.all([
      readRecord(hr.personSummaryGet(asked)),
      readRecord(hr.personAttribute(asked)),
    ]);
    if (!summary) return;
    const { linkMans, bankAccounts } = summary;
    const current = { linkMans: currentFirst(linkMans), bankAccounts: currentFirst(bankAccounts) };
    return { summary: { ...summary, ...current }, personAttribute };
  }

  return (
    <RecordPage load={load}>
      {({ summary, personAttribute }) =>
        SUMMARY_CARDS.map(({ title, view, lines }) => {
          const isToBegin = view === 'PersonalAddress' && !isOwn && summary.address === undefined;
          const params = { person, context, personAttribute };
          return (
            <SummaryCard
              key={title}
              title={title}
              record={summary}
              fields={typeof lines === 'function' ? lines(summary, isOwn) : lines}
              onPress={() => navigation.navigate(isToBegin ? 'PersonalAddressEdit' : view, params)}
            />
          );
        })
      }
    </RecordPage>
  );
}

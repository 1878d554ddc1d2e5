import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonAddress } from '@vorund/korvo-hr-model/lib/records/person';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { addressFields, pastAddressFields } from '../../../shared/person/addressFields';
import { PastRecords } from '../../../shared/records/PastRecords';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { RecordView } from '../../../shared/records/RecordView';
import type { RecordChanges } from '../../../shared/records/useRecordChanges';
import { currentOf, offerChanges, periodOf } from '../../../shared/records/versions';

/** How a person is reached, today and before. */
export default function PersonalAddress({ navigation, route }: ScreenProps<'PersonalAddress'>) {
  const { person, context } = route.params;
  const pid = person?.pid;

  function offer(versions: PersonAddress[], { changed, change }: RecordChanges) {
    const current = { person, personAddress: currentOf(versions), onDone: changed };
    offerChanges(versions, {
      edit: () => navigation.navigate('PersonalAddressEdit', current),
      change: () => navigation.navigate('PersonalAddressChange', current),
      changeBack: () => void change('正在撤销', hr.personAddressChangeBack({ pid })),
    });
  }

  return (
    <RecordPage
      load={() => readList(hr.personAddressList({ pid, context }))}
      control={(versions, changes) => <MoreButton onPress={() => offer(versions, changes)} />}
      onAdd={({ changed }) => navigation.navigate('PersonalAddressEdit', { person, onDone: changed })}
    >
      {(versions) => (
        <>
          <RecordView record={currentOf(versions)} groups={addressFields} />
          <PastRecords
            title="以前的"
            records={versions}
            fields={pastAddressFields}
            headingOf={(version) => periodOf(version, '~')}
          />
        </>
      )}
    </RecordPage>
  );
}

import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonAddress } from '@vorund/korvo-hr-model/lib/records/person';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { addressFields, pastAddressFields } from '../../../shared/person/addressFields';
import { offerChanges } from '../../../shared/records/offerChanges';
import { MoreButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { RecordView } from '../../../shared/records/RecordView';
import { currentOf, latestOf, periodOf } from '../../../shared/records/versions';
import { OtherVersions } from './OtherVersions';

/** How a person is reached, today and before. */
export default function PersonalAddress({ navigation, route }: ScreenProps<'PersonalAddress'>) {
  const { person, context } = route.params;
  const pid = person?.pid;

  const load = () => readList(hr.personAddressList({ pid, context }));

  function offer(versions: PersonAddress[]) {
    const personAddress = latestOf(versions);
    offerChanges(versions, {
      read: load,
      edit: () => navigation.navigate('PersonalAddressEdit', { person, personAddress }),
      change: () => navigation.navigate('PersonalAddressChange', { person, personAddress }),
      changeBack: hr.personAddressChangeBack({ pid }),
    });
  }

  return (
    <RecordPage
      load={load}
      control={(versions) => <MoreButton onPress={() => offer(versions)} />}
      onAdd={() => navigation.navigate('PersonalAddressEdit', { person })}
    >
      {(versions) => (
        <>
          <RecordView record={currentOf(versions)} groups={addressFields} />
          <OtherVersions
            versions={versions}
            fields={pastAddressFields}
            headingOf={(version) => periodOf(version, '~')}
          />
        </>
      )}
    </RecordPage>
  );
}

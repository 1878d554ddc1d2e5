import { ScrollView } from 'react-native';
import { ListFooter } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { addressFields } from '../../../shared/person/addressFields';
import { RecordView } from '../../../shared/records/RecordView';

/** How a person was once reached. */
export default function PersonalAddressHistory({ route }: ScreenProps<'PersonalAddressHistory'>) {
  return (
    <ScrollView>
      <RecordView record={route.params.basic} groups={addressFields} />
      <ListFooter />
    </ScrollView>
  );
}

import { ScrollView } from 'react-native';
import { ListFooter } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { basicFields } from '../../../shared/person/basicFields';
import { RecordView } from '../../../shared/records/RecordView';

/** Name, documents and standing of a person as they once were. */
export default function PersonalBasicHistory({ route }: ScreenProps<'PersonalBasicHistory'>) {
  return (
    <ScrollView>
      <RecordView record={route.params.basic} groups={basicFields} />
      <ListFooter />
    </ScrollView>
  );
}

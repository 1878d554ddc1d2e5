import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { isOn } from '../../../components/form/flags';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { identityFields } from '../../../shared/person/identityFields';
import { RecordPage } from '../../../shared/records/RecordPage';
import { RecordView } from '../../../shared/records/RecordView';

/** When and where a person was born, and as what. */
export default function PersonalIdentity({ navigation, route }: ScreenProps<'PersonalIdentity'>) {
  const { person, context, personAttribute } = route.params;
  return (
    <RecordPage
      load={() => readRecordSoFar(hr.personIdentityInfor({ pid: person?.pid, context }))}
      control={(personIdentityInfor) =>
        // The records of who has left for good stay as they are.
        !isOn(personAttribute?.sealed) && (
          <HeaderTextButton
            title="编辑"
            onPress={() =>
              navigation.navigate('PersonalIdentityEdit', { person, personIdentityInfor, personAttribute })
            }
          />
        )
      }
    >
      {(identity) => <RecordView record={identity} groups={identityFields} />}
    </RecordPage>
  );
}

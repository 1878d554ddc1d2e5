import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { linkmanGroups } from '../../../shared/person/linkmanFields';
import { RecordPage } from '../../../shared/records/RecordPage';
import { RecordView } from '../../../shared/records/RecordView';

/** Somebody to call when something happens to a person. */
export default function PersonalLinkmanDetail({ navigation, route }: ScreenProps<'PersonalLinkmanDetail'>) {
  const { person, linkman } = route.params;
  useHeader({ title: linkman.name });
  return (
    <RecordPage
      load={() => readRecord(hr.personLinkmanGet({ id: linkman.id }))}
      control={(linkman) => (
        <HeaderTextButton
          title="编辑"
          onPress={() => navigation.navigate('PersonalLinkmanEdit', { person, linkman })}
        />
      )}
    >
      {(linkman) => <RecordView record={linkman} groups={linkmanGroups} />}
    </RecordPage>
  );
}

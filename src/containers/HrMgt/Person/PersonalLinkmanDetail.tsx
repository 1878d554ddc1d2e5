import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { useState } from 'react';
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
  const [name, setName] = useState(linkman.name);
  useHeader({ title: name });

  async function load() {
    const read = await readRecord(hr.personLinkmanGet({ id: linkman.id }));
    if (read) setName(read.name);
    return read;
  }

  return (
    <RecordPage
      load={load}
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

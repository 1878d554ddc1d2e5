import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import { isSame } from '@vorund/korvo-util';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SaveButton } from '../../components/form/SaveButton';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { Loaded } from '../../components/list/Loaded';
import { Divider, ListFooter } from '../../components/Spacers';
import { listOf, readRecord } from '../../helpers/read';
import { useUser } from '../../helpers/session';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { EntryCard } from './EntryCard';
import { contentOf, draftOf, readOwnEvents } from './ownEvents';
import { useDraftedEntry } from './useDraftedEntry';

/** A change of the employee's own data: kept as a draft, and sent to the company as a whole. */
export default function SelfPersonEntry({ navigation }: ScreenProps<'SelfPersonEntry'>) {
  async function load(): Promise<PersonSummary> {
    const draft = draftOf('PERSON', await readOwnEvents());
    if (draft) return contentOf(draft) ?? {};
    return (await readRecord(hr.personSummaryGet({ context: 'self' }))) ?? {};
  }

  return <Loaded load={load}>{(person) => <Entry loaded={person} navigation={navigation} />}</Loaded>;
}

type Props = Pick<ScreenProps<'SelfPersonEntry'>, 'navigation'> & { loaded: PersonSummary };

function Entry({ loaded, navigation }: Props) {
  const { session } = useUser();
  // What is read again later is no edit.
  const [opened] = useState(loaded);
  const [person, setPerson] = useState(opened);

  function change(patch: PersonSummary) {
    setPerson((now) => ({ ...now, ...patch }));
  }

  const content = { ...person, name: person.basic?.name, pid: person.basic?.pid, attachments: [] };
  const event = { eventType: 'PERSON', person: content } as const;
  const { saveAndLeave, submitAndLeave } = useDraftedEntry({
    isEdited: !isSame(person, opened),
    draft: () => event,
    submission: () => ({ ...event, subject: `${session?.fullname}修改了个人信息` }),
  });
  useHeader({ right: <HeaderTextButton title="提交" onPress={submitAndLeave} /> });

  const { basic } = person;
  const edus = listOf(person.edus);
  const linkMans = listOf(person.linkMans);
  return (
    <ScrollView>
      <Divider />
      <EntryCard
        title="基本信息"
        rows={[
          ['姓名', basic?.name],
          ['性别', basic?.genderName],
        ]}
      />
      <EntryCard
        title="学历教育"
        rows={[
          ['学历', edus[0]?.eduName],
          ['学位', edus[0]?.degreeName],
        ]}
        onPress={() =>
          navigation.navigate('SelfPersonEduEntry', {
            records: edus,
            onChange: (edus) => change({ edus }),
          })
        }
      />
      <EntryCard
        title="联系人"
        rows={linkMans.map(({ name, mobile }) => [name ?? '', mobile])}
        onPress={() =>
          navigation.navigate('SelfPersonLinkMansEntry', {
            records: linkMans,
            onChange: (linkMans) => change({ linkMans }),
          })
        }
      />
      <SaveButton title="保存草稿" onPress={saveAndLeave} />
      <ListFooter />
    </ScrollView>
  );
}

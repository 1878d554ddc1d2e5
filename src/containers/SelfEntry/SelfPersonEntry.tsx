import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { type EffectAction, succeeded } from '@vorund/korvo-util';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SaveButton } from '../../components/form/SaveButton';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { Loaded } from '../../components/list/Loaded';
import { Divider, ListFooter } from '../../components/Spacers';
import { perform } from '../../helpers/perform';
import { listOf } from '../../helpers/read';
import { useUser } from '../../helpers/session';
import { run } from '../../helpers/store';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { useLeave } from '../../navigation/useLeave';
import { EntryCard } from './EntryCard';

const ALL = [0, 1, 2, 3];

const contentOf = ({ dataText }: WorkEvent): PersonSummary => {
  try {
    return JSON.parse(dataText ?? '');
  } catch {
    return {};
  }
};

/** A change of the employee's own data: kept as a draft, and sent to the company as a whole. */
export default function SelfPersonEntry({ navigation }: ScreenProps<'SelfPersonEntry'>) {
  async function load(): Promise<PersonSummary | undefined> {
    const events = await run(hr.myWorkEventListFromMe({ statusList: ALL }));
    const draft = succeeded(events)
      ? events.data?.find(({ eventType, status }) => eventType === 'PERSON' && status === 0)
      : undefined;
    if (draft) return contentOf(draft);
    const summary = await run(hr.personSummaryGet({ context: 'self' }));
    return succeeded(summary) ? (summary.data ?? {}) : {};
  }

  return <Loaded load={load}>{(person) => <Entry loaded={person} navigation={navigation} />}</Loaded>;
}

type Props = Pick<ScreenProps<'SelfPersonEntry'>, 'navigation'> & { loaded: PersonSummary };

function Entry({ loaded, navigation }: Props) {
  const { session } = useUser();
  // What is read again later is no edit.
  const [opened] = useState(loaded);
  const [person, setPerson] = useState(opened);

  const isEdited = person !== opened;

  function change(patch: PersonSummary) {
    setPerson((now) => ({ ...now, ...patch }));
  }

  async function send(busy: string, action: EffectAction) {
    const answer = await perform({ action, busy });
    if (answer) await run(hr.myWorkEventListFromMe({ statusList: ALL }));
    return answer;
  }

  const content = { ...person, name: person.basic?.name, pid: person.basic?.pid, attachments: [] };
  const save = () =>
    send('正在保存', hr.myWorkEventDraftSave({ event: { eventType: 'PERSON', person: content } }));
  const submit = () =>
    send(
      '正在提交',
      hr.myWorkEventSubmit({
        event: { eventType: 'PERSON', subject: `${session?.fullname}修改了个人信息`, person: content },
      }),
    );

  const question = isEdited ? { title: '是否保存草稿？', message: '不保存草稿将丢失编辑内容' } : undefined;
  const leave = useLeave({ question, save });
  const thenLeave = (work: () => Promise<unknown>) => async () => {
    if (await work()) await leave();
  };
  useHeader({ right: <HeaderTextButton title="提交" onPress={thenLeave(submit)} /> });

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
      <SaveButton title="保存草稿" onPress={thenLeave(save)} />
      <ListFooter />
    </ScrollView>
  );
}

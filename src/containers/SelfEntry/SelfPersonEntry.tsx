import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import { isSame } from '@vorund/korvo-util';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SaveButton } from '../../components/form/SaveButton';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { Loaded } from '../../components/list/Loaded';
import { ListFooter } from '../../components/Spacers';
import { read } from '../../helpers/read';
import { listOf } from '../../helpers/records';
import { useUser } from '../../helpers/session';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { type Card, SUMMARY_CARDS } from '../../shared/person/summaryCards';
import { SummaryCard } from '../../shared/records/SummaryCard';
import { contentOf, draftOf, readOwnEvents } from './ownEvents';
import { useDraftedEntry } from './useDraftedEntry';

/**
 * The draft that waits, else what the company knows. Without either nothing is entered: it would replace what could not
 * be read.
 */
async function load(): Promise<PersonSummary | undefined> {
  const events = await readOwnEvents();
  const draft = draftOf('PERSON', events);
  const content = draft && contentOf<PersonSummary>(draft);
  if (content || !events) return content;
  const answer = await read(hr.personSummaryGet({ context: 'self' }));
  return answer && (answer.data ?? {});
}

/** A change of the employee's own data: kept as a draft, and sent to the company as a whole. */
export default function SelfPersonEntry({ navigation }: ScreenProps<'SelfPersonEntry'>) {
  return <Loaded load={load}>{(person) => <Entry loaded={person} navigation={navigation} />}</Loaded>;
}

type Props = Pick<ScreenProps<'SelfPersonEntry'>, 'navigation'> & { loaded: PersonSummary };

function Entry({ loaded, navigation }: Props) {
  const { session } = useUser();
  // Compared with what was opened first: a later reading is no edit.
  const [opened] = useState(loaded);
  const [person, setPerson] = useState(opened);
  const change = (patch: PersonSummary) => setPerson((now) => ({ ...now, ...patch }));

  const { basic, birth, address, physiology } = person;
  const lists = {
    edus: listOf(person.edus),
    linkMans: listOf(person.linkMans),
    bankAccounts: listOf(person.bankAccounts),
    pictures: listOf(person.pictures),
  };
  // Sent as a whole: what is missing here would be lost.
  const content: Record<keyof PersonSummary, unknown> = {
    name: basic?.name,
    pid: basic?.pid,
    ...lists,
    physiology: physiology ?? {},
    attachments: [],
    basic,
    birth,
    address,
  };
  const event = { eventType: 'PERSON', subject: `${session?.fullname}修改了个人信息` } as const;
  const { saveAndLeave, submitAndLeave } = useDraftedEntry({
    isEdited: !isSame(person, opened),
    draft: () => ({ ...event, person: content }),
    submission: () => ({
      ...event,
      person: { ...content, basic: basic ?? {}, birth: birth ?? {}, address: address ?? {} },
    }),
  });
  useHeader({ right: <HeaderTextButton title="提交" onPress={submitAndLeave} /> });

  const open: Record<Card['view'], () => void> = {
    PersonBasic: () =>
      navigation.navigate('SelfPersonBasicEntry', { record: basic, onDone: (basic) => change({ basic }) }),
    PersonalIdentity: () =>
      navigation.navigate('SelfPersonIdentityEntry', {
        record: birth,
        // The service tells the zodiac and the star sign by the new birthday.
        onDone: (changed) =>
          change({ birth: { pno: session?.eno?.pno, id: birth?.id, userId: birth?.userId, ...changed } }),
      }),
    PersonalAddress: () =>
      navigation.navigate('SelfPersonAddressEntry', {
        record: address,
        onDone: (address) => change({ address }),
      }),
    PersonEdu: () =>
      navigation.navigate('SelfPersonEduEntry', {
        records: lists.edus,
        onChange: (edus) => change({ edus }),
      }),
    PersonalLinkman: () =>
      navigation.navigate('SelfPersonLinkMansEntry', {
        records: lists.linkMans,
        onChange: (linkMans) => change({ linkMans }),
      }),
    PersonalPhysiology: () =>
      navigation.navigate('SelfPersonPhysiologyEntry', {
        birth: birth ?? {},
        physiology: physiology ?? {},
        onBirth: (birth) => change({ birth }),
        onPhysiology: (physiology) => change({ physiology }),
      }),
    PersonalBankAccount: () =>
      navigation.navigate('SelfPersonBankAcountEntry', {
        records: lists.bankAccounts,
        onChange: (bankAccounts) => change({ bankAccounts }),
      }),
    PersonalPicture: () =>
      navigation.navigate('SelfPersonPictureEntry', {
        records: lists.pictures,
        onChange: (pictures) => change({ pictures }),
      }),
  };

  const linesOf = ({ view, lines }: Card) => {
    if (view === 'PersonalPicture') return [];
    return typeof lines === 'function' ? lines(person, false) : lines;
  };

  return (
    <ScrollView>
      {SUMMARY_CARDS.map((card) => (
        <SummaryCard
          key={card.title}
          title={card.title}
          record={person}
          fields={linesOf(card)}
          onPress={open[card.view]}
        />
      ))}
      <SummaryCard
        title="附件"
        record={person}
        fields={[]}
        onPress={() => navigation.navigate('UseOnPC', { title: '附件' })}
      />
      <SaveButton title="保存草稿" onPress={saveAndLeave} />
      <ListFooter />
    </ScrollView>
  );
}

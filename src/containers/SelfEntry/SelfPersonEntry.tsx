import type { PersonSummary } from '@vorund/korvo-hr-model/lib/records/person';
import { type Choice, isSame } from '@vorund/korvo-util';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { SaveButton } from '../../components/form/SaveButton';
import { HeaderTextButton } from '../../components/HeaderButtons';
import { Loaded } from '../../components/list/Loaded';
import { ListFooter } from '../../components/Spacers';
import { isSameId } from '../../helpers/idString';
import { listOf } from '../../helpers/records';
import { useUser } from '../../helpers/session';
import type { ScreenProps } from '../../navigation/routes';
import { useHeader } from '../../navigation/useHeader';
import { type Card, SUMMARY_CARDS } from '../../shared/person/summaryCards';
import { SummaryCard } from '../../shared/records/SummaryCard';
import type { Replayed } from './ownChanges';
import { personEntry, readOwnRecord } from './ownRecord';
import { useDraftedEntry } from './useDraftedEntry';

type Gendered = Choice<'gender'>;

/** Two parts tell the gender. Corrected in one, it would still be wrong in the other. */
const withGenderOf = <Part extends Gendered>({ genderId, genderName }: Gendered, part?: Part) =>
  part && !isSameId(part.genderId, genderId) ? { ...part, genderId, genderName } : part;

/** A change of the employee's own data: kept as a draft, and sent to the company as a whole. */
export default function SelfPersonEntry({ navigation }: ScreenProps<'SelfPersonEntry'>) {
  return (
    <Loaded load={() => readOwnRecord()}>
      {(loaded) => <Entry loaded={loaded} navigation={navigation} />}
    </Loaded>
  );
}

interface Props extends Pick<ScreenProps<'SelfPersonEntry'>, 'navigation'> {
  loaded: Replayed<PersonSummary>;
}

function Entry({ loaded, navigation }: Props) {
  const { session } = useUser();
  // Compared with what was opened first: a later reading is no edit.
  const [{ known, entered: opened }] = useState(loaded);
  const [person, setPerson] = useState(opened);
  const change = (patch: PersonSummary) => setPerson((now) => ({ ...now, ...patch }));

  const { basic, birth, address, physiology } = person;
  const { saveAndLeave, submitAndLeave } = useDraftedEntry({
    eventType: 'PERSON',
    subject: `${session?.fullname}修改了个人信息`,
    isEdited: !isSame(person, opened),
    entry: () => personEntry(known, person),
  });
  useHeader({ right: <HeaderTextButton title="提交" onPress={submitAndLeave} /> });

  const open: Record<Card['view'], () => void> = {
    PersonBasic: () =>
      navigation.navigate('SelfPersonBasicEntry', {
        record: basic,
        onDone: (basic) => change({ basic, birth: withGenderOf(basic, birth) }),
      }),
    PersonalIdentity: () =>
      navigation.navigate('SelfPersonIdentityEntry', {
        record: birth,
        // The service tells the zodiac and the star sign by the new birthday.
        onDone: (changed) =>
          change({
            birth: { pno: session?.eno?.pno, id: birth?.id, userId: birth?.userId, ...changed },
            basic: withGenderOf(changed, basic),
          }),
      }),
    PersonalAddress: () =>
      navigation.navigate('SelfPersonAddressEntry', {
        record: address,
        onDone: (address) => change({ address }),
      }),
    PersonEdu: () =>
      navigation.navigate('SelfPersonEduEntry', {
        records: listOf(person.edus),
        onChange: (edus) => change({ edus }),
      }),
    PersonalLinkman: () =>
      navigation.navigate('SelfPersonLinkMansEntry', {
        records: listOf(person.linkMans),
        onChange: (linkMans) => change({ linkMans }),
      }),
    PersonalPhysiology: () =>
      navigation.navigate('SelfPersonPhysiologyEntry', {
        record: { birth, physiology },
        onDone: change,
      }),
    PersonalBankAccount: () =>
      navigation.navigate('SelfPersonBankAcountEntry', {
        records: listOf(person.bankAccounts),
        onChange: (bankAccounts) => change({ bankAccounts }),
      }),
    PersonalPicture: () =>
      navigation.navigate('SelfPersonPictureEntry', {
        records: listOf(person.pictures),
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

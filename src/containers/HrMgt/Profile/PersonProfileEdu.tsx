import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { ProfileEntry, ProfileSummary } from '@vorund/korvo-hr-model/lib/records/profile';
import { askToDelete, offer } from '../../../components/ask';
import { EmptyList } from '../../../components/list/EmptyList';
import { perform } from '../../../helpers/perform';
import type { ScreenProps } from '../../../navigation/routes';
import { RecordCard } from '../../../shared/records/RecordCard';
import { AddButton } from '../../../shared/records/RecordHeader';
import { RecordPage } from '../../../shared/records/RecordPage';
import { entriesOf, newEntry, textOf } from './profileEntries';
import { objectTypeOf, readProfile, sectionsOf, tabsOf } from './readProfile';

/** One side of what fits a person for their work, entry by entry. */
export default function PersonProfileEdu({ navigation, route }: ScreenProps<'PersonProfileEdu'>) {
  const { person, title } = route.params;

  const sectionsHere = (profile: ProfileSummary) =>
    sectionsOf(tabsOf(profile).find(({ name }) => name === title));

  const open = (profile: ProfileSummary, entry: ProfileEntry) =>
    navigation.navigate('PersonProfileEduEdit', { person, entry, objectTypeId: objectTypeOf(profile) });

  function add(profile: ProfileSummary) {
    const empty = sectionsHere(profile).flatMap((section) => newEntry(profile, section) ?? []);
    if (empty.length === 1) return open(profile, empty[0]);
    offer(...empty.map((entry) => ({ text: `添加${entry.name}`, does: () => open(profile, entry) })));
  }

  const remove = ({ id, name }: ProfileEntry) =>
    askToDelete(name, () => void perform({ action: hr.profileContentDelete({ id }), busy: '正在删除' }));

  return (
    <RecordPage
      load={() => readProfile(person.pid)}
      control={(profile) => <AddButton what={title} onPress={() => add(profile)} />}
    >
      {(profile) => {
        const sections = sectionsHere(profile).map((section) => entriesOf(profile, section));
        if (!sections.flat().length) return <EmptyList onAdd={() => add(profile)} />;
        return sections.flatMap((entries) =>
          entries.map((entry, place) => (
            <RecordCard
              key={`${entry.contentTypeId} ${entry.id}`}
              record={entry}
              heading={entries.length > 1 ? `#${place + 1} ${entry.name}` : entry.name}
              fields={entry.columns.map((column) => ({
                title: column.nameConcept ?? '',
                value: ({ values }: ProfileEntry) => textOf(column, values[column.name]),
              }))}
              actions={[
                { text: '编辑', does: () => open(profile, entry) },
                { text: '删除', isDanger: true, does: () => remove(entry) },
              ]}
            />
          )),
        );
      }}
    </RecordPage>
  );
}

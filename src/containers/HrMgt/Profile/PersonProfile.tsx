import { EmptyList } from '../../../components/list/EmptyList';
import type { ScreenProps } from '../../../navigation/routes';
import { RecordPage } from '../../../shared/records/RecordPage';
import { SummaryCard } from '../../../shared/records/SummaryCard';
import { entriesOf, gistOf } from './profileEntries';
import { readProfile, sectionsOf, tabsOf } from './readProfile';

/** What fits a person for their work: education, projects, languages, and whatever else the company asks for. */
export default function PersonProfile({ navigation, route }: ScreenProps<'PersonProfile'>) {
  const { person } = route.params;
  return (
    <RecordPage load={() => readProfile(person.pid)}>
      {(profile) => {
        const tabs = tabsOf(profile);
        if (!tabs.length) return <EmptyList />;
        return tabs.map((tab) => (
          <SummaryCard
            key={tab.name}
            title={tab.name ?? ''}
            record={profile}
            fields={sectionsOf(tab).flatMap((section) => {
              const lines = entriesOf(profile, section).map(gistOf);
              // The name of the section stands beside its first line.
              return (lines.length ? lines : ['']).map((line, place) => ({
                title: place === 0 ? (section.name ?? '') : '',
                value: () => line,
              }));
            })}
            onPress={() => navigation.navigate('PersonProfileEdu', { person, title: tab.name })}
          />
        ));
      }}
    </RecordPage>
  );
}

import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Job as JobRecord } from '@vorund/korvo-hr-model/lib/records/job';
import { sortByPinyin } from '@vorund/korvo-util';
import { IconJob } from '../../../components/icons';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { readList } from '../../../helpers/read';
import { navigation } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useAddInHeader } from '../../../shared/records/RecordHeader';

async function readJobs() {
  const jobs = await readList(hr.jobList());
  return jobs && sortByPinyin(jobs, 'name');
}

/** The jobs of the company. */
export default function Job({ navigation }: ScreenProps<'Job'>) {
  const add = () => navigation.navigate('JobEdit', { actionType: 'ADD' });
  useAddInHeader('职位', add);
  return (
    <Loaded load={readJobs} onAdd={add}>
      {(jobs, again) => (
        <LongList
          data={jobs}
          again={again}
          keyExtractor={({ jobId }) => String(jobId)}
          renderItem={drawRow}
          ListHeaderComponent={Divider}
          ListFooterComponent={ListFooter}
        />
      )}
    </Loaded>
  );
}

const drawRow = ({ item: { jobId, name } }: { item: JobRecord }) => (
  <MenuRow
    icon={<IconJob width={30} />}
    title={name}
    onPress={() => navigation.navigate('JobDetail', { jobId })}
  />
);

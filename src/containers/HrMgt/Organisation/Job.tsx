import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Job as JobRecord } from '@vorund/korvo-hr-model/lib/records/job';
import { sortByPinyin } from '@vorund/korvo-util';
import { useMemo } from 'react';
import { IconJob } from '../../../components/icons';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { MenuRow } from '../../../components/list/MenuRow';
import { useWhenCurrent } from '../../../components/list/OpensForms';
import { Divider, ListFooter } from '../../../components/Spacers';
import { readList } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { useStore } from '../../../helpers/store';
import { navigation } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { AddButton } from '../../../shared/records/RecordHeader';

/** The jobs of the company. */
export default function Job({ navigation }: ScreenProps<'Job'>) {
  const add = () => navigation.navigate('JobEdit', { actionType: 'ADD' });
  useHeader({ right: useWhenCurrent(<AddButton what="职位" onPress={add} />) });
  return (
    <Loaded load={() => readList(hr.jobList())} onAdd={add}>
      {(_, again) => <Jobs again={again} />}
    </Loaded>
  );
}

/** What the store has: a job that was deleted is gone from there at once. */
function Jobs({ again }: { again(): Promise<void> }) {
  const jobs = useStore(({ job }) => job.jobList);
  const sorted = useMemo(() => sortByPinyin([...listOf(jobs)], 'name'), [jobs]);
  return (
    <LongList
      data={sorted}
      again={again}
      keyExtractor={({ jobId }) => String(jobId)}
      renderItem={drawRow}
      ListHeaderComponent={Divider}
      ListFooterComponent={ListFooter}
    />
  );
}

const drawRow = ({ item: { jobId, name } }: { item: JobRecord }) => (
  <MenuRow
    icon={<IconJob width={30} />}
    title={name}
    onPress={() => navigation.navigate('JobDetail', { jobId })}
  />
);

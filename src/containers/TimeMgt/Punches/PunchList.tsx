import type { PunchRecord } from '@vorund/korvo-time-model/lib/records/punch';
import { EmptyList } from '../../../components/list/EmptyList';
import { LongList, type LongListProps } from '../../../components/list/LongList';
import { Divider, ListFooter } from '../../../components/Spacers';
import { useNameSearch } from '../../../shared/useNameSearch';

interface Props extends Pick<LongListProps<PunchRecord>, 'again' | 'keyExtractor' | 'renderItem'> {
  punches: PunchRecord[];
}

const nameOf = ({ name }: PunchRecord) => name;

/** The punches of many people, who are found by their names. */
export function PunchList({ punches, ...props }: Props) {
  const { field, found, searched } = useNameSearch(punches, nameOf);
  return (
    <>
      {field}
      <LongList
        key={searched}
        data={found ?? punches}
        ListHeaderComponent={Divider}
        ListFooterComponent={ListFooter}
        ListEmptyComponent={EmptyList}
        {...props}
      />
    </>
  );
}

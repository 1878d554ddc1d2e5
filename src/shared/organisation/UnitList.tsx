import type { Org } from '@vorund/korvo-hr-model/lib/records/org';
import { useMemo, useState } from 'react';
import { BottomBar } from '../../components/BottomBar';
import { Button } from '../../components/Button';
import { IconOrgFill } from '../../components/icons';
import { EmptyList } from '../../components/list/EmptyList';
import { LongList } from '../../components/list/LongList';
import { MenuRow } from '../../components/list/MenuRow';
import { SearchField } from '../../components/list/SearchField';
import { Divider, ListFooter } from '../../components/Spacers';
import { orderBy } from '../../helpers/records';
import { useReadings } from '../../helpers/useReadings';
import { navigation } from '../../navigation/navigation';
import { ENOUGH_TO_SEARCH } from './useUnitSearch';

interface Props {
  units: Org[];
  again?(): Promise<void>;
}

/** A company with fewer units needs no structure. */
const ENOUGH_FOR_A_TREE = 6;

/** The units of a company, but for the one above them all. */
export function UnitList({ units, again }: Props) {
  const [text, setText] = useState('');
  const [match, loadReadings] = useReadings();
  const sorted = useMemo(() => orderBy(units.filter(isBelowTheTop), 'code'), [units]);
  const isSearching = text.trim() !== '';
  const findByName = useMemo(
    () => (isSearching ? match(sorted, ({ name }) => name) : undefined),
    [isSearching, match, sorted],
  );
  return (
    <>
      {sorted.length >= ENOUGH_TO_SEARCH && (
        <SearchField value={text} onChange={setText} onFocus={loadReadings} />
      )}
      <LongList
        key={isSearching ? 'found' : 'all'}
        data={findByName ? findByName(text) : sorted}
        again={again}
        keyExtractor={({ orgId }) => String(orgId)}
        renderItem={drawRow}
        ListHeaderComponent={Divider}
        ListFooterComponent={ListFooter}
        ListEmptyComponent={EmptyList}
      />
      {units.length >= ENOUGH_FOR_A_TREE && (
        <BottomBar>
          <Button
            kind="plain"
            title="部门架构设置"
            onPress={() => navigation.navigate('OrgTree')}
            style={{ flex: 1 }}
          />
        </BottomBar>
      )}
    </>
  );
}

export const isBelowTheTop = ({ orgTypeId }: Org) => String(orgTypeId) !== '0';

const drawRow = ({ item: { orgId, name } }: { item: Org }) => (
  <MenuRow
    icon={<IconOrgFill width={30} />}
    title={name}
    onPress={() => navigation.navigate('OrgDetail', { orgId, orgName: name })}
  />
);

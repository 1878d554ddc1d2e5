import type { Org } from '@vorund/korvo-hr-model/lib/records/org';
import { useCallback, useMemo } from 'react';
import { BottomBar } from '../../components/BottomBar';
import { Button } from '../../components/Button';
import { IconOrgFill } from '../../components/icons';
import { EmptyList } from '../../components/list/EmptyList';
import { LongList } from '../../components/list/LongList';
import { MenuRow } from '../../components/list/MenuRow';
import { Divider, ListFooter } from '../../components/Spacers';
import { isSameId } from '../../helpers/idString';
import { orderBy } from '../../helpers/records';
import { navigation } from '../../navigation/navigation';
import { useNameSearch } from '../useNameSearch';
import { useUnitNames } from './useUnitNames';

interface Props {
  units: Org[];
  again?(): Promise<void>;
  onPress(unit: Org): void;
}

/** A company with fewer units needs no structure. */
const ENOUGH_FOR_A_TREE = 6;

const nameOf = ({ name }: Org) => name;

/** The units of a company, but for the one above them all. */
export function UnitList({ units, again, onPress }: Props) {
  const sorted = useMemo(() => orderBy(units.filter(isBelowTheTop), 'code'), [units]);
  const { field, found, searched } = useNameSearch(sorted, nameOf);
  const shownName = useUnitNames(sorted);
  const drawRow = useCallback(
    ({ item }: { item: Org }) => (
      <MenuRow icon={<IconOrgFill width={30} />} title={shownName(item)} onPress={() => onPress(item)} />
    ),
    [onPress, shownName],
  );
  return (
    <>
      {field}
      <LongList
        key={searched}
        data={found ?? sorted}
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

export const isBelowTheTop = ({ orgTypeId }: Org) => !isSameId(orgTypeId, 0);

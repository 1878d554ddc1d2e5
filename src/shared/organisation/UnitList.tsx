import type { Org } from '@vorund/korvo-hr-model/lib/records/org';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconOrgFill } from '../../components/icons';
import { LongList } from '../../components/list/LongList';
import { MenuRow } from '../../components/list/MenuRow';
import { Divider, ListFooter } from '../../components/Spacers';
import { TextButton } from '../../components/TextButton';
import { space } from '../../components/theme';
import { orderBy } from '../../helpers/records';
import { navigation } from '../../navigation/navigation';

interface Props {
  units: Org[];
  again?(): Promise<void>;
}

/** A company with fewer units needs no structure. */
const ENOUGH_FOR_A_TREE = 6;

/** The units of a company, but for the one above them all. */
export function UnitList({ units, again }: Props) {
  const shown = useMemo(() => orderBy(units.filter(isBelowTheTop), 'code'), [units]);
  return (
    <LongList
      data={shown}
      again={again}
      keyExtractor={({ orgId }) => String(orgId)}
      renderItem={drawRow}
      ListHeaderComponent={Divider}
      ListFooterComponent={units.length < ENOUGH_FOR_A_TREE ? ListFooter : ToTree}
    />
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

const ToTree = () => (
  <View style={styles.footer}>
    <TextButton title="部门架构设置" onPress={() => navigation.navigate('OrgTree')} />
    <ListFooter />
  </View>
);

const styles = StyleSheet.create({ footer: { paddingTop: space(3) } });

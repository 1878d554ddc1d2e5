import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Pos as Position } from '@vorund/korvo-hr-model/lib/records/pos';
import type { OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Id } from '@vorund/korvo-util';
import { ScrollView } from 'react-native';
import { IconOrgFill, IconPos } from '../../../components/icons';
import { EmptyList } from '../../../components/list/EmptyList';
import { Loaded } from '../../../components/list/Loaded';
import { MenuRow } from '../../../components/list/MenuRow';
import { Divider, ListFooter } from '../../../components/Spacers';
import { isSameId } from '../../../helpers/idString';
import { readList, readRecord } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { AddButton } from '../../../shared/records/RecordHeader';

type Props = ScreenProps<'Pos'>;

interface Unit {
  id?: Id;
  name?: string;
  below: OrgTreeUnit[];
  positions: Position[];
}

/** One unit's positions, and the way to those of the units below it. It begins with the topmost. */
export default function Pos(props: Props) {
  const { orgId, orgName } = props.route.params ?? {};
  useHeader({ title: orgName });

  async function load(): Promise<Unit | undefined> {
    const kept: OrgTree | null = orgId === undefined ? null : getState().orgtree.tree;
    const [tree, all] = await Promise.all([kept ?? readRecord(hr.orgtreePrimary()), readList(hr.posList())]);
    if (!tree || !all) return;
    const units = listOf(tree.nodes);
    const isMeant = ({ objectId, depth }: OrgTreeUnit) =>
      orgId === undefined ? depth === 1 : isSameId(objectId, orgId);
    const { objectId: id, objectName: name } = units.find(isMeant) ?? {};
    return {
      id,
      name,
      below: units.filter(({ parentObjectId }) => id != null && isSameId(parentObjectId, id)),
      positions: all.filter((position) => id != null && isSameId(position.orgId, id)),
    };
  }

  return <Loaded load={load}>{(unit) => <Positions {...props} unit={unit} />}</Loaded>;
}

function Positions({ navigation, unit: { id, name, below, positions } }: Props & { unit: Unit }) {
  useHeader({
    title: name,
    right: (
      <AddButton
        onPress={() =>
          navigation.navigate('PosEdit', { actionType: 'ADD', record: { orgId: id, orgName: name } })
        }
      />
    ),
  });
  if (below.length + positions.length === 0)
    return <EmptyList onAdd={() => navigation.navigate('PosEdit', { actionType: 'ADD' })} />;
  return (
    <ScrollView>
      {below.length > 0 && <Divider />}
      {below.map(({ objectId, objectName }) => (
        <MenuRow
          key={objectId}
          icon={<IconOrgFill width={30} />}
          title={objectName}
          onPress={() => navigation.push('Pos', { orgId: objectId, orgName: objectName })}
        />
      ))}
      {positions.length > 0 && <Divider />}
      {positions.map((position) => (
        <MenuRow
          key={position.posId}
          icon={<IconPos width={30} />}
          title={position.name}
          onPress={() => navigation.navigate('PosDetail', { posId: position.posId })}
        />
      ))}
      <ListFooter />
    </ScrollView>
  );
}
